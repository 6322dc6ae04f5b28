/*
 * Turns a BallSkin row into the node that serves as the template for that skin's balls.
 * BallSkin.Templates offers Build under the skin's address, by which BallSettingStruct fetches the
 * result. The Tail and Sparks overloads that take a radius hold the look; the private ones fix it
 * to Radius and set the drawing order. On the shared layer the trail lies at 9, the picture at 10
 * and the shine at 11.
 */
namespace BrickVolley;

/// <summary>Builds the template of a ball skin from its row.</summary>
static class BallTemplate
{
    /// <summary>In the world; narrower than the smallest gap between bricks.</summary>
    public const float Radius = 0.2f;

    /// <summary>Pictures of balls are larger than the ball, for ears and hats.</summary>
    const float pictureRadius = 58;

    /// <summary>In front of the bricks and their numbers.</summary>
    const int order = 10;

    public static Node Build(BallSkin skin)
    {
        var picture = Kit.Art("Balls/" + skin.Picture);
        // Scaled by radius, not by the picture's full size: 58 picture units become 0.2 in the
        // world, so a picture 116 wide measures 0.4, the ball's diameter, and a larger one sticks
        // out past the collider.
        var view = new SpriteView(picture) { SortingLayer = "above_brick", Order = order, Size = picture.Size * (Radius / pictureRadius) };
        var node = new Node(skin.Type.ToString(),
            new Ball { sp = view, HasIdelEffect = skin.Glows, IdelTmp = skin.Glows ? Shine(skin) : null },
            new Body { Kind = BodyKind.Kinematic, Simulated = false },
            new CircleCollider { Radius = Radius },
            new PoolAble { ObjTypeInPool = "ball_" + skin.Type })
        {
            Tag = "Ball",
            Layer = Layers.Of("NoCollisionInAim"),
        };
        // This is the same object that the ball holds as sp, so whatever the ball does to sp shows
        // on this child.
        node.Add(new Node("Sp", view));
        // Tail and sparks share one node, so BallTrail switches both at once.
        node.Add(new BallTrail { Effect = node.Add(new Node("Trail", Tail(skin), Sparks(skin)) { Active = false }) });
        // One entry for each of the 14 BurstSizes; a lava ball gets keys such as
        // lava_burst_2x1_fx.
        if (skin.Burst != "")
            node.Add(new BallExplosion
            {
                IsDefault = skin.Burst == BallSkin.Pictures,
                matrial = picture,
                explosionList = [.. BallSkin.BurstSizes.Select(size =>
                    new BallExplosion.BallExplosionStruct(size.X, size.Y, BallSkin.BurstKey(skin.Burst, size)))],
            });
        return node;
    }

    static Trail Tail(BallSkin skin)
    {
        var tail = Tail(skin, Radius);
        (tail.SortingLayer, tail.Order) = ("above_brick", order - 1);
        return tail;
    }

    /// <param name="radius">Of the ball that it follows.</param>
    internal static Trail Tail(BallSkin skin, float radius) => new()
    {
        Sprite = Kit.Art("Sparks/beam"),
        Color = Color.Hex(skin.Tail).WithAlpha(0.7f),
        StartWidth = radius * 2,
        EndWidth = radius * 0.6f,
        Time = skin.Glows ? 0.3f : 0.2f,
        IsLight = skin.Glows,
    };

    static Particles Sparks(BallSkin skin)
    {
        var sparks = Sparks(skin, Radius);
        (sparks.SortingLayer, sparks.Order) = ("above_brick", order - 1);
        return sparks;
    }

    /// <summary>What the ball loses on its way, each kind something of its own; legendary ones the most.</summary>
    internal static Particles Sparks(BallSkin skin, float radius) => new()
    {
        Sprites = [Kit.Art("Sparks/" + BallAir.Of(skin.Type).Spark)],
        Rate = skin.Glows ? 34 : skin.Burst != "" ? 16 : 8,
        IsLooping = true,
        StaysInWorld = true,
        Radius = radius * 0.7f,
        Speed = (0, radius * 4),
        Gravity = new(0, -radius * 8),
        Size = (radius * 0.7f, radius * 1.6f),
        Sizes = [1, 0.2f],
        Angle = (0, 360),
        Spin = (-180, 180),
        Life = (0.3f, 0.6f),
        Palette = [Color.Hex(skin.Tail), Color.White],
    };

    /// <summary>Sparks that rise around the resting balls.</summary>
    static Node Shine(BallSkin skin)
    {
        var sparks = new Particles
        {
            Sprites = [Kit.Art("Sparks/sparkle")],
            Rate = 8,
            IsLooping = true,
            Radius = Radius,
            FliesApart = true,
            Life = new(0.5f, 0.9f),
            Speed = new(0.1f, 0.4f),
            Size = new(0.1f, 0.25f),
            Gravity = new(0, 0.5f),
            StartColor = Color.Hex(skin.Tail),
            Sizes = [0, 1, 0],
            Colors = [Color.White],
            IsLight = true,
            SortingLayer = "above_brick",
            Order = order + 1,
        };
        // Not a child of the ball: ShowIdleEffects reaches it through IdelTmp and shows one per
        // container, however many balls lie there. The skin's type in the pool key keeps the
        // colours apart.
        return new Node("Shine", sparks, new PoolAble { ObjTypeInPool = $"ball_shine_{skin.Type}_fx" }) { Active = false };
    }
}
