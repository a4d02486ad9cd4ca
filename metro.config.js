module.exports = require('./scripts/metroConfig')(__dirname);
