import { createHash } from 'node:crypto';
import { readFileSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const scripts = '/_expo/static/js/web/';

/** The bundler's modules, each with its number and those that it requires. */
function modulesOf(script) {
  const texts = script.split(/^(?=__d\()/m).filter((text) => text.startsWith('__d('));
  return texts.map((text) => {
    const [, id, needs] = text.match(/,(\d+),(\[[\d,]*\]|\{.*\})\);\s*(?:(?:\/\/|__r\().*\s*)*$/) ?? [];
    if (!id) throw new Error(`The bundler writes its modules in another way than before: ${text.slice(-200)}`);
    return { text, id: Number(id), needs: Object.values(JSON.parse(needs)).filter(Number.isInteger) };
  });
}

/**
 * The bundler puts all that several areas share into one file, which grows with every area. Here it becomes two: what
 * the login and the PIN behind it need, and the rest, which comes with the first area that needs some of it.
 */
export function splitSharedParts(folder) {
  const page = join(folder, 'index.html');
  const html = readFileSync(page, 'utf8');
  const [tag, file] = html.match(/<script src="([^"]*\/__common-[^"]*)" defer><\/script>/) ?? [];
  if (!file) return;
  const areas = readdirSync(join(folder, scripts))
    .map((name) => scripts + name)
    .filter((name) => name.endsWith('.js') && name !== file)
    .map((name) => ({ name, script: readFileSync(join(folder, name), 'utf8') }));
  const shared = new Map(modulesOf(readFileSync(join(folder, file), 'utf8')).map((module) => [module.id, module]));

  const neededBy = (script, found = new Set()) => {
    const add = (id) => {
      if (found.has(id) || !shared.has(id)) return;
      found.add(id);
      shared.get(id).needs.forEach(add);
    };
    for (const { needs } of modulesOf(script)) needs.forEach(add);
    return found;
  };
  const isOnWayToLogin = ({ name, script }) =>
    html.includes(name) || name.includes('/Root-') || /\b(LoginViaOTP|SetPIN):/.test(script);

  const first = new Set();
  for (const { script } of areas.filter(isOnWayToLogin)) neededBy(script, first);
  const write = (name, modules) => {
    const content = modules.map(({ text }) => text.replace(/^\/\/.*$/gm, '').trim()).join('\n');
    const path = `${scripts}${name}-${createHash('md5').update(content).digest('hex')}.js`;
    writeFileSync(join(folder, path), content);
    return path;
  };
  const all = [...shared.values()];
  const parts = {
    first: write(
      'shared',
      all.filter(({ id }) => first.has(id)),
    ),
    later: write(
      'sharedLater',
      all.filter(({ id }) => !first.has(id)),
    ),
    needLater: areas.filter(({ script }) => [...neededBy(script)].some((id) => !first.has(id))).map(({ name }) => name),
  };
  rmSync(join(folder, file));
  writeFileSync(
    page,
    html.replace(tag, () => `<script>__SHARED_PARTS__ = ${JSON.stringify(parts)}</script>`),
  );
}
