// This empty module replaces a library that a build leaves out.
module.exports = {}
