import 'simulator/watch';
import { testWatchStores } from '../../test/watchStoreTests';

jest.mock('simulator/keeper', () => ({ readKept: async () => undefined, keep: async () => {} }));

describe('with a simulated watch', testWatchStores);
