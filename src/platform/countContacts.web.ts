/** A browser tells of no contacts: it has as many as `simulator.phone` says. */
export const countContacts = async () => globalThis.simulator?.phone?.contactCount ?? 0;
