/** A Jest reporter that prints failures only, so that the figures stay readable. */
module.exports = class Failures {
  onTestResult(_, { failureMessage }) {
    if (failureMessage) console.error(failureMessage);
  }
};
