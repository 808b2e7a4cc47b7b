const { spawnSync } = require('node:child_process');

const answers = (command) => command && spawnSync(command, ['--version'], { stdio: 'ignore' }).status === 0;

/** The browser that journeys run in: a named one, one on the PATH, or nothing, which means the tool's own. */
exports.chromium = () =>
  [process.env.CHROME_PATH, 'chromium', 'chromium-browser', 'google-chrome'].filter(answers).map((command) => {
    const found = spawnSync('sh', ['-c', `command -v "${command}"`], { encoding: 'utf8' }).stdout.trim();
    return found || command;
  })[0];
