const { default: Runtime } = require('jest-runtime');

/** What has nothing of a phone's own: packages, the wearer's days, and what the backend remembers. */
const SHARED = /node_modules|simulator.(life|backend.state)/;
/** What a package keeps for the phone. */
const OWN =
  /async-storage|expo-secure-store|.scheduler.|react-native.(index|Libraries.(EventEmitter|AppState))/;

const isShared = (id) => SHARED.test(id) && !OWN.test(id);

/** The modules of one run of the app, among those that it shares with the others. */
class OwnModules extends Map {
  constructor(shared) {
    super();
    this.shared = shared;
  }
  has(id) {
    return isShared(id) ? this.shared.has(id) : super.has(id);
  }
  get(id) {
    return isShared(id) ? this.shared.get(id) : super.get(id);
  }
  set(id, module) {
    if (isShared(id)) this.shared.set(id, module);
    else super.set(id, module);
    return this;
  }
}

/**
 * Lets several runs of the app live side by side: what `jest.isolateModules` loads keeps its modules to itself, also those
 * that it asks for only later.
 */
module.exports = class OwnModulesRuntime extends Runtime {
  isolateModules(load) {
    this.among(
      { modules: new OwnModules(this._moduleRegistry), mocks: new OwnModules(this._mockRegistry) },
      load,
    );
  }

  among(own, load) {
    const outer = { own: this.own, modules: this._moduleRegistry, mocks: this._mockRegistry };
    const enter = ({ modules, mocks }) => {
      this._moduleRegistry = modules;
      this._mockRegistry = mocks;
    };
    this.own = own;
    enter(own);
    try {
      return load();
    } finally {
      this.own = outer.own;
      enter(outer);
    }
  }

  _createRequireImplementation(from, options) {
    const load = super._createRequireImplementation(from, options);
    const { own } = this;
    return own ? Object.assign((name) => this.among(own, () => load(name)), load) : load;
  }
};
