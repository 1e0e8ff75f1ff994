// What stands for a library that a build leaves out.
module.exports = {}
