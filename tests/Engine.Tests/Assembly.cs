[assembly: Xunit.CollectionBehavior(DisableTestParallelization = true)]
[assembly: Xunit.TestCollectionOrderer(BrickVolley.Tests.Shuffle.Name, "Engine.Tests")]
[assembly: Xunit.TestCaseOrderer(BrickVolley.Tests.Shuffle.Name, "Engine.Tests")]
