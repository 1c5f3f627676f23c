// What every test file gets before it runs. Native modules of the host are mocked by the tests that need them.
export {};
