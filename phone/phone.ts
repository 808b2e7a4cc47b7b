import { readBrand, schemeOf } from '../scripts/brands.cjs';
import type { PlatformServer } from '../server';

import { createEngine, type System } from './engine';
import { expoRuntime, tapOn } from './expo';
import type { Facts } from './facts';
import { createKeyboard, pathTo } from './keyboard';
import { createNetwork } from './network';
import { isField, type Node } from './layout';
import { createScreen } from './screen';
import { toolkitModules, withinLimits } from './toolkit';

interface Start extends Partial<
  Pick<Facts, 'link' | 'notification' | 'isAllowing' | 'isPreview' | 'hasComma' | 'isShort'>
> {
  /** The phone as it was left. */
  phone?: Pick<Facts, 'stored' | 'keychain'> & Partial<Pick<Facts, 'tokens' | 'lost'>>;
  system: System;
  server: PlatformServer;
  /** As in `src/platform/buildOverrides.ts`. */
  build?: { brand?: string; catalogue?: string };
}

/**
 * Starts the app on a phone that has everything but a display: the app's own script runs as it was built, in an engine
 * that knows no more than a phone's, and draws, asks and listens through the phone's own interfaces.
 */
export function startPhone({ system, server, build, phone, link, isAllowing = true, ...others }: Start) {
  /** A phone opens the app with links that begin as the app has put its name down for, and no others. */
  const ownLink = (address: string) => {
    if (address.startsWith(`${schemeOf(readBrand(build?.brand ?? 'zentaro'))}:`)) return address;
    throw new Error(`The phone opens another app for ${address}`);
  };
  const facts: Facts = {
    isIOS: system === 'ios',
    stored: new Map(phone?.stored),
    keychain: new Map(phone?.keychain),
    files: new Map(),
    alerts: [],
    opened: [],
    problems: [],
    readOut: [],
    link: link && ownLink(link),
    tokens: [...(phone?.tokens ?? [])],
    lost: [...(phone?.lost ?? [])],
    isAllowing,
    ...others,
  };
  const callable: Record<string, () => any> = {};
  const emit = (event: string, content?: unknown) => callable.RCTDeviceEventEmitter().emit(event, content);
  const reach = (address: string) =>
    address.replace('http://localhost:4000', server.url).replace('http://localhost:4002', server.outsideURL);

  const screen = createScreen(facts.isIOS, (problem) => facts.problems.push(problem));
  const keyboard = createKeyboard(screen, facts.isIOS, emit);
  const network = createNetwork(emit, reach, facts.files);
  const modules = toolkitModules(facts, screen, network);
  const expo = expoRuntime(facts, screen.windows);

  const engine = createEngine(system, {
    __BUILD__: build,
    RN$Bridgeless: true,
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
    RN$registerCallableModule: (name: string, module: () => unknown) => void (callable[name] = module),
    __turboModuleProxy: (name: string) => modules[name] ?? null,
    nativeModuleProxy: modules,
    nativeFabricUIManager: screen.renderer,
    nativeLoggingHook: (text: string, level: number) => level > 1 && facts.problems.push(text),
    nativePerformanceNow: () => performance.now(),
    expo,
  });
  engine.start();

  const tapNotification = (text: string) =>
    expo.modules.ExpoNotificationsEmitter.emit('onDidReceiveNotificationResponse', tapOn(text, facts));

  return {
    ...facts,
    ...handsAndEyes(screen, keyboard, facts, emit),

    tapNotification,

    /** Opens a screen without the way that leads to it, and waits until nothing is asked for or drawn any more. */
    async openScreen(name: string, params?: object) {
      const screens = engine.screens();
      screens.beginAnew();
      if (!(await screens.open(name, params))) throw new Error(`${name} cannot be opened`);
      for (let rests = 0, seen = screen.views(); rests < 8; rests++) {
        await new Promise((resolve) => setTimeout(resolve, 15));
        if (!network.isQuiet() || screen.views() !== seen) rests = 0;
        seen = screen.views();
      }
    },

    /**
     * Android does so when the size of the letters or of the display changes, or the language. What was tapped to start
     * the app is reported once more.
     */
    async makeWindowAnew() {
      for (const { dismiss } of facts.alerts.splice(0)) dismiss?.();
      await engine.openAnew();
      if (facts.notification) tapNotification(facts.notification);
    },

    openLink(address: string) {
      facts.link = ownLink(address);
      emit('url', { url: address });
    },
  };
}

const textOf = ({ name, props, children }: Node): string =>
  name === 'RCTRawText' ? props.text : children.map(textOf).join('');

const nameOf = (view: Node) => view.props.accessibilityLabel ?? textOf(view);
const roleOf = ({ props }: Node) => props.role ?? props.accessibilityRole;

const isUsable = (view: Node) => (roleOf(view) || isField(view)) && !view.props.accessibilityState?.disabled;

const isHidden = ({ props }: Node) =>
  props.display === 'none' ||
  props.visible === false ||
  props.accessibilityElementsHidden === true ||
  props.importantForAccessibility === 'no-hide-descendants';

function handsAndEyes(
  screen: ReturnType<typeof createScreen>,
  keyboard: ReturnType<typeof createKeyboard>,
  facts: Facts,
  emit: (event: string, content?: unknown) => void,
) {
  /** What a screen reader finds: of the screens that lie on each other the top one alone. */
  const reachable = (views: Node[]): Node[] =>
    views
      .filter((view) => !isHidden(view) && !screen.isUnseen(view))
      .flatMap((view) => [
        view,
        ...reachable(view.name === 'RNSScreenStack' ? view.children.slice(-1) : view.children),
      ]);
  const all = () => reachable(screen.views());

  const popUpsIn = (views: Node[]): Node[] =>
    views.flatMap((view) => [
      ...(view.name === 'RCTModalHostView' && !isHidden(view) && !screen.isUnseen(view) ? [view] : []),
      ...popUpsIn(view.children),
    ]);
  /** A pop-up lies above all screens, also those that have opened since. */
  const canBeTouched = (view: Node) => {
    const popUp = popUpsIn(screen.views()).at(-1);
    const way = pathTo(view.tag, screen.views());
    return (!popUp || way.includes(popUp)) && way.every(({ props }) => props.pointerEvents !== 'none');
  };

  async function until<Found>(what: string, look: () => Found | undefined) {
    for (const end = Date.now() + 60_000; Date.now() < end; await new Promise((resolve) => setTimeout(resolve, 20))) {
      const found = look();
      if (found) return found;
    }
    const texts = all().filter(({ name }) => name === 'RCTText');
    throw new Error([`There is no ${what}, but:`, ...texts.map(textOf), ...facts.problems].join('\n'));
  }

  const see = (text: string) => until(text, () => all().find((view) => textOf(view) === text || nameOf(view) === text));

  const control = (name: string | RegExp) => {
    const isMeant = (view: Node) => (typeof name === 'string' ? nameOf(view) === name : name.test(nameOf(view)));
    return until(String(name), () =>
      screen.windows.isMoving()
        ? undefined
        : all().findLast((view) => isUsable(view) && isMeant(view) && canBeTouched(view)),
    );
  };

  return {
    until,
    see,
    /** All that can be read, or heard in its place. */
    texts: () =>
      all()
        .filter(({ name, props }) => name === 'RCTText' || props.accessibilityLabel)
        .map(nameOf)
        .join('\n'),
    buttons: () =>
      until('button', () => {
        const names = all()
          .filter((view) => roleOf(view) === 'button')
          .map(nameOf);
        return names.length ? names : undefined;
      }),

    async press(name: string | RegExp) {
      const view = await control(name);
      keyboard.follow(all());
      if (keyboard.covers(view)) keyboard.close();
      const touch = { identifier: 0, target: view.tag, timestamp: Date.now(), pageX: 9, pageY: 9 };
      screen.send(view, 'topTouchStart', { ...touch, touches: [touch], changedTouches: [touch] });
      screen.send(view, 'topTouchEnd', { ...touch, touches: [], changedTouches: [touch] });
    },

    /** Types into a field, which has to stand above the keyboard. */
    async type(name: string, text: string) {
      const field = await control(name);
      keyboard.open(field);
      for (let tries = 0; keyboard.covers(field); tries += 1) {
        if (tries === 50) throw new Error(`The keyboard covers ${name}`);
        await new Promise((resolve) => setTimeout(resolve, 20));
      }
      const isKeypad = /^(decimal-pad|numeric)$/.test(field.props.keyboardType);
      const typed = isKeypad && facts.hasComma ? text.replace('.', ',') : text;
      screen.send(field, 'topChange', { text: typed, eventCount: 1 });
    },

    /** A password manager writes into several fields at the same moment. */
    async fillIn(texts: Record<string, string>) {
      const fields = await Promise.all(Object.keys(texts).map(control));
      for (const field of fields) screen.send(field, 'topChange', { text: texts[nameOf(field)], eventCount: 1 });
    },

    /** Nothing stands between the page and the keyboard. */
    seePageAboveKeyboard: () =>
      until('page down to the keyboard', () =>
        all().find((view) => view.name === 'RCTScrollView' && keyboard.touches(view)),
      ),

    /** Android's back key: an open pop-up takes it, and the app's own views hear of it only without one. */
    back() {
      const popUp = all().findLast(({ name }) => name === 'RCTModalHostView');
      if (popUp) screen.send(popUp, 'topRequestClose', {});
      else emit('hardwareBackPress');
    },

    /** The pages that the app's web views have asked for, and those that cannot be reached. */
    visited: screen.browser.visited,
    unreachable: screen.browser.unreachable,

    /** Taps a link of the web page that is open. */
    async follow(url: string) {
      const page = await until('web page', () => all().find(({ name }) => name === 'RNCWebView'));
      screen.browser.follow(page, url);
    },

    async pickDate(date: Date) {
      if (!facts.isIOS) return (await until('date dialog', () => facts.pickDate))(date);
      const wheels = await until('date wheels', () => all().find(({ name }) => name === 'RNDateTimePicker'));
      screen.send(wheels, 'topChange', { timestamp: withinLimits(date, wheels.props) });
    },

    /** Taps a button of an alert: once it has been read, unless the tap was meant for what lay there before. */
    async answer(button: string, isRead = true) {
      const alert = await until(`alert with ${button}`, () => facts.alerts.find(({ buttons }) => button in buttons));
      if (isRead) await new Promise((resolve) => setTimeout(resolve, 500));
      facts.alerts.splice(facts.alerts.indexOf(alert), 1);
      alert.buttons[button]();
      return alert;
    },
  };
}
