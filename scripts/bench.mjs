import { spawnSync } from 'node:child_process';

import { buildWebApp, prepare, run, stop } from './prepare.mjs';

process.env.SERVER = '';
prepare();
await buildWebApp('release/.bench/app', { BRAND: 'zentaro', BRANDS: '' });

const target = ['--platform', 'web', '--output-dir', '../../release/.bench/empty'];
const { code, output } = await run('expo', ['export', ...target], { quiet: true, folder: 'scripts/emptyApp' });
if (code !== 0) stop(output);

process.exit(spawnSync(process.execPath, ['--import', 'tsx', 'scripts/measure.ts'], { stdio: 'inherit' }).status ?? 1);
