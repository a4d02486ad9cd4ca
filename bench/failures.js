/** Leaves the output to the figures, unless something fails. */
module.exports = class Failures {
  onTestResult(_, { failureMessage }) {
    if (failureMessage) console.error(failureMessage);
  }
};
