import 'simulator/watch';
import { testWatchStores } from './watchStoreTests';

jest.mock('simulator/keeper', () => ({ readKept: async () => undefined, keep: async () => {} }));

describe('with a simulated watch', testWatchStores);
