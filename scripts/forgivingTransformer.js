const transformer = require('@expo/metro-config/babel-transformer');

/** A file that cannot be read becomes one that says so when it is loaded. */
const transform = (file) => {
  try {
    return transformer.transform(file);
  } catch (error) {
    if (file.filename.includes('node_modules')) throw error;
    return transformer.transform({ ...file, src: `throw new Error(${JSON.stringify(error.message)});` });
  }
};

module.exports = { ...transformer, transform };
