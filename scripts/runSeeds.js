// Runs a test that goes by seeds with many, where `npm test` runs few. `npm run test:sync -- 17+1` repeats seed 17 alone.
const [, , test, seeds = '1+300'] = process.argv;
process.env.SEEDS = seeds;
process.env.NODE_ENV = 'test';
require('jest').run(['--verbose', test]);
