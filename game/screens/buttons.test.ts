// Every button of every screen, also those that only some hosts or players see.

import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { assets } from '../../engine/assets.ts';
import { clock } from '../../engine/clock.ts';
import { onError } from '../../engine/errors.ts';
import { Label } from '../../engine/label.ts';
import type { Node } from '../../engine/node.ts';
import { findComponentsWith } from '../../engine/prefab.ts';
import { seed } from '../../engine/random.ts';
import { stage } from '../../engine/stage.ts';
import { MemoryStore, storage } from '../../engine/storage.ts';
import { fingers, takersAt } from '../../engine/touch.ts';
import { Button, EditBox, PageView, Toggle } from '../../engine/widgets/index.ts';
import { notices, openPage, play, shown, turn } from '../../player/house.ts';
import { ORDER } from '../../workshop/order.ts';
import { quickFiles } from '../../workshop/quick.ts';
import { screenNames } from '../../workshop/screens.ts';
import { homeTables } from '../../workshop/tables/home.ts';
import { tasksFor } from '../../workshop/tables/tasks.ts';
import { ManageCtl } from '../ManageCtl.ts';
import type { Host } from '../MyPlatform/Host.ts';
import { findModule } from '../modules.ts';
import { network } from '../services/http.ts';
import { msg } from '../services/messages.ts';
import { startGame } from '../start.ts';
import { screenFor } from './parts/screenFor.ts';

/**
 * The second entry is skipped. Both are ids as ORDER has them, and the game's tables hold them
 * negated, hence -FIRST and -CLOSED below.
 */
const [FIRST, , CLOSED] = ORDER as readonly [number, number, number];
/** One record with all data that any screen may want. */
const RECORD = {
  ...{ modeId: 1, devLv: -CLOSED, levelId: 3, curLevelId: 1, plotId: 1, id: 1, unlock: 1 },
  ...{ world: '失败', failTipsStr: '原因', call() {}, playCb: () => ManageCtl.myMsgCtl.emit('gameRestart') },
  showUserPanelFlag: true,
};

/**
 * Keys count from 1, so the first row is found under "1".
 */
const numbered = (rows: readonly object[]) => Object.fromEntries(rows.map((row, i) => [i + 1, row]));
/**
 * The first 200 levels of the order: id is the place counted from 1, and BaseID is the negated
 * level id.
 */
const levels = numbered(ORDER.slice(0, 200).map((id, i) => ({ id: i + 1, BaseID: -id, Name: `${id}`, levelType: 1 })));
const TABLES: Readonly<Record<string, object>> = {
  ...homeTables(30),
  task: numbered(tasksFor(30)),
  type_config: numbered([{ Name: '动脑', levelType: 1 }]),
  plot_config: numbered([{ Name: '故事', plotType: 1, Opening: '从前' }]),
};
const files = quickFiles();
/**
 * A table that TABLES does not have is answered with the levels, so no screen fails for want of a
 * table. Addresses outside json/ go to the ordinary files.
 */
async function text(address: string): Promise<string> {
  const table = /json\/(\w+)\.json$/.exec(address)?.[1];
  return table ? JSON.stringify(TABLES[table] ?? levels) : files.text(address);
}

/** What the host was asked for. It can do everything, and its player says yes. */
const asked: string[] = [];
/**
 * Whatever name is read from the host, the answer is a function that notes the name and reports
 * success at once: a callback gets (0, 1), and an object with success has it called with {}. The
 * list of names grows from test to test, which does no harm because world() is compared before and
 * after a single tap.
 */
const host: object = new Proxy(
  {},
  {
    get:
      (_, name) =>
      (...words: readonly ({ success?: (answer: object) => void } | ((code: number, count: number) => void))[]) => {
        asked.push(String(name));
        for (const word of words) typeof word === 'function' ? word(0, 1) : word?.success?.({});
        return {};
      },
  },
);

// The order counts. Fixed time and seed make runs repeatable, and the storage is watched before
// the game starts. The host that says yes to everything is put in after the start, once the game
// has come up on its OPPO page. An error reported to the engine is thrown again, so it cannot pass
// unnoticed.
beforeEach(async () => {
  clock.reset(Date.UTC(2026, 0, 15, 10));
  seed(1);
  storage.store = new MemoryStore();
  vi.spyOn(storage.store, 'setItem');
  findComponentsWith(findModule);
  network.send = async address => Response.json({ data: address.includes('config/info') ? { isAuditing: 1 } : {} });
  assets.files = { ...files, text };
  onError(error => {
    throw error;
  });
  for (const channel of ['info', 'warn', 'log'] as const) vi.spyOn(console, channel).mockImplementation(() => {});
  openPage('OPPO'); // its privacy policy is a popup
  startGame();
  await play(4);
  await ManageCtl.gameData.loadPlots();
  ManageCtl.platform.instance.use(host as Host);
  for (const name of ['tt', 'ks', 'bl']) vi.stubGlobal(name, host);
});
afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

async function open(screen: string): Promise<Node> {
  const { gameData, myMsgCtl, uiManage } = ManageCtl;
  // These screens need a running game underneath, so the first level is chosen and the game view
  // shown before they open.
  if (/^popup_(game|reload)|^gameView/.test(screen) && !uiManage.live('gameView')) {
    gameData.setCurDevId(-FIRST);
    myMsgCtl.emit('showGameView');
    await play(0.5);
  }
  // Opens the screen by its own message where there is one, as the game would. A screen without a
  // message, or one that is already open, goes through showUI with the same record.
  const message = Object.values(msg).find(message => screenFor(message) === screen);
  if (!uiManage.live(screen) && message) (myMsgCtl.emit as (message: string, record: object) => void)(message, RECORD);
  else uiManage.showUI(screen, stage.root.children[0]!, RECORD);
  await play(0.5);
  return uiManage.live(screen)!;
}

/** All that a player, the host and the storage notice, but for the mark of a toggle, which changes by itself. */
function world(): string {
  const { debug, lookVidepDebugFlag } = ManageCtl.persistRootNode;
  // A node that is not active counts as false and hides its children, so showing or hiding
  // something is a change in itself. Under a toggle the children are left out.
  const look = (node: Node): unknown =>
    node.active && [
      ...[node.name, node.x, node.y, node.scaleX, node.opacity, node.get(Label)?.text, node.get(PageView)?.page],
      ...(node.get(Toggle) ? [] : node.children.map(look)),
    ];
  // The calls are compared and not the stored values, so writing the same value again also counts
  // as an effect.
  const saved = vi.mocked(storage.store.setItem).mock.calls;
  return JSON.stringify([shown(), notices(), asked, saved, debug, lookVidepDebugFlag, look(stage.root)]);
}

/**
 * An EditBox passes as a Button here, but it is for typing and is left out. A toggle's change
 * handlers count like clicks.
 */
const handlersOf = (node: Node): readonly string[] => {
  const button = node.get(Button);
  if (!button || button instanceof EditBox) return [];
  const calls = button instanceof Toggle ? [...button.clicks, ...button.changes] : button.clicks;
  return calls.map(({ component, handler }) => `${component}.${handler}`);
};

/** One that is seen goes before the template of a list and what only others see. */
function show(handler: string, screen: Node): Node {
  const buttons = [...screen.all()].filter(node => handlersOf(node).includes(handler));
  const button = buttons.find(({ live }) => live) ?? buttons[0]!;
  // Climbs from the button to the top and switches on each node on the way, because a button under
  // a hidden parent would still be out of sight.
  for (let node: Node | undefined = button; node; node = node.parent) node.active = true;
  return button;
}

/**
 * Names that end in View or View_bl, without the popup_fly ones. The list is awaited at the top of
 * the module because test.each needs it before the tests are set up.
 */
const screens = (await screenNames()).filter(name => /^(?!popup_fly).*View(_bl)?$/.test(name));

test.each(screens)('each button of %s does something', async name => {
  const silent: string[] = [];
  // The set keeps one entry for each handler, so a list with thirty equal rows is tried once. The
  // handlers are collected first, and then the screen is opened again for each, since the handler
  // before may have closed it.
  for (const handler of new Set([...(await open(name)).all()].flatMap(handlersOf))) {
    for (const popup of shown()) if (popup.startsWith('popup_')) ManageCtl.uiManage.gotoDestroyUI(popup);
    const button = show(handler, await open(name));
    // Taken after show(), which itself changes what is active; otherwise that change would pass
    // for an effect of the tap.
    const before = world();
    for (const kind of ['touchStart', 'touchEnd']) button.emit(kind, { id: 1, kind });
    // Waits up to nine turns for an effect that comes late, and each turn lasts until no file is
    // loading. The loop ends at the first difference.
    for (let turns = 0; turns < 9 && world() === before; turns++) {
      do await turn();
      while (assets.loading > 0);
    }
    if (world() === before) silent.push(handler);
    await play(0.5);
  }
  expect(silent).toEqual([]);
});

/** Where the player is after so many quick taps on a button. */
async function after(taps: number, name: string, handler: string): Promise<string> {
  for (const popup of shown()) if (popup.startsWith('popup_')) ManageCtl.uiManage.gotoDestroyUI(popup);
  if (!shown().includes('levelView')) ManageCtl.myMsgCtl.emit('showLevelView');
  await play(0.5);
  // The button must be the first to take a touch at its own middle. One that is covered or out of
  // sight does not count.
  const isSeen = (node: Node) =>
    handlersOf(node).includes(handler) && takersAt(stage.root, node.worldMiddle).next().value === node;
  const screen = await open(name);
  await play(0.5);
  // The point is worked out once, so the second tap falls on the same spot even when another
  // screen has opened there. If no button is seen there is no tap, and both runs end alike.
  const at = screen.all().find(isSeen)?.worldMiddle;
  // A tap lasts 0.05 seconds with 0.35 after it, so the second begins 0.4 seconds after the first,
  // within the default guard of one second. That guard is asked with the names of screen and
  // button, so a button of a newly opened screen asks under another name.
  for (let i = 0; at && i < taps; i++) {
    fingers.start(stage.root, 1, at);
    await play(0.05);
    fingers.end(1);
    await play(0.35);
  }
  await play(1);
  return shown()
    .filter(screen => screen !== 'popup_flyGoldView') // coins fly by themselves
    .join();
}

// Each handler is tried twice from the same start, with one tap and with two, and the names of the
// open screens are compared. If one tap leaves a popup open and the second closes it again, the
// two lists differ and the handler is reported.
test.each(screens)('the second tap on a button of %s reaches no other screen', async name => {
  const astray: string[] = [];
  for (const handler of new Set([...(await open(name)).all()].flatMap(handlersOf))) {
    const [once, twice] = [await after(1, name, handler), await after(2, name, handler)];
    if (once !== twice) astray.push(`${handler} leads to ${once}, and then to ${twice}`);
  }
  expect(astray).toEqual([]);
});
