const { cpSync } = require('node:fs');
const { join } = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

/** Puts a file of `res/` beside this one into the Android project: "xml/no_backup.xml". */
module.exports = (config, file) =>
  withDangerousMod(config, [
    'android',
    (changed) => {
      const resources = join(changed.modRequest.platformProjectRoot, 'app/src/main/res');
      cpSync(join(__dirname, 'res', file), join(resources, file));
      return changed;
    },
  ]);
