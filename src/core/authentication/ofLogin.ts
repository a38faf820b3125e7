/** Stands for the login in force, or for nobody's phone. */
let present = {};

/**
 * What is under way belongs to the login that began it: it is found again by that login, and by nobody else.
 * The store and the backend client see to that for all that they hold. For what a module remembers beside
 * them: each login finds a memory of its own.
 */
export function ofLogin<Memory>(begin: () => Memory) {
  const memories = new WeakMap<object, Memory>();
  return () => {
    const memory = memories.get(present) ?? begin();
    memories.set(present, memory);
    return memory;
  };
}

/**
 * For what takes several steps: gives the function that tells whether the login in force now has ended
 * meanwhile. The next step would be done for the next driver.
 */
export function watchLogin() {
  const own = present;
  return () => own !== present;
}

/** Only the authentication service knows when. Whoever signs in on nobody's phone goes on with what he began. */
export const endOfLogin = () => {
  present = {};
};
