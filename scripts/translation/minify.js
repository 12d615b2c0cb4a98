const { minify } = require('@swc/core')

/** Shortens the scripts of browsers, several times as quickly as Metro's own way. Nobody reads source maps of them. */
module.exports = ({ code, reserved }) =>
  minify(code, {
    compress: { reduce_funcs: false },
    mangle: { reserved },
    format: { ascii_only: true, comments: 'some' },
  })
