/** What whoever builds has to change. Its message is all that he needs to see. */
class Unbuildable extends Error {}

/**
 * Ends the process where it can't go on: the toolchain would show the message twice, between lines of its own.
 *
 * @template {any[]} Values
 * @template Result
 * @param {(...values: Values) => Result} work
 * @returns {(...values: Values) => Result}
 */
const orExit =
  (work) =>
  (...values) => {
    try {
      return work(...values);
    } catch (error) {
      if (!(error instanceof Unbuildable)) throw error;
      console.error(`\n${error.message}\n`);
      return process.exit(1);
    }
  };

module.exports = { orExit, Unbuildable };
