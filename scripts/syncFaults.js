// Lets many syncs fail at random, where `npm test` lets a few. `npm run test:sync -- 17+1` repeats seed 17 alone.
process.env.SEEDS = process.argv[2] ?? '1+300';
process.env.NODE_ENV = 'test';
require('jest').run(['--verbose', 'src/sync/syncFaults.test.tsx']);
