// Gives a test two minutes unless it names its own limit.
jest.setTimeout(120_000);
