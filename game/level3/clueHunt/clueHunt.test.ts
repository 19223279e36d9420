import { expect, test } from 'vitest';
import { distance } from '../../../engine/geometry.ts';
import { stage } from '../../../engine/stage.ts';
import { playThrough } from '../../../player/play.ts';
import type { Player } from '../../../player/player.ts';
import { visitLevel } from '../../../player/trial.ts';
import { doubleFingerScaleCtl } from '../../common/component/doubleFingerScale/doubleFingerScaleCtl.ts';
import { current } from '../../stagecraft/ZcTipHelper.ts';
import { ZovivLevelBase } from '../../stagecraft/ZovivLevelBase.ts';
import { win as pourTea } from './Level-23975.play.ts';
import { win as lastClue } from './Level-25473.play.ts';
import { win as tape } from './Level-25481.play.ts';

const OFFICE = 23960;
const ENOUGH = 'seen enough';

/** Plays as far as the test wants to look. */
async function look(play: (player: Player) => Promise<void>) {
  const { problem } = await playThrough(OFFICE, 'win', async player => {
    await play(player as Player);
    throw new Error(ENOUGH);
  });
  expect(problem).toBe(ENOUGH);
}
const count = (player: Player) => player.reads('lb_clue_count');
const tip = () =>
  current.ZcTipsHelper!.node.components.flatMap(part => (part instanceof ZovivLevelBase ? [part.func_getTips()] : []));
async function office(player: Player) {
  for (const clue of ['coffee', 'phone', 'table', 'hair']) await player.tap(clue);
}

test('a clue counts once, and its card tells it again without holding up the question', () =>
  look(async player => {
    await player.tap('coffee');
    await player.wait(2.5);
    await player.tap('coffee');
    await player.wait(2.5);
    expect(count(player)).toBe('已找到线索：1/4');
    for (const clue of ['phone', 'table', 'hair']) await player.tap(clue);
    await player.wait(2.1);
    expect(count(player)).toBe('已找到线索：4/4');
    await player.tap('pre_listItem'); // replaces the last clue's message
    await player.until(() => player.sees('btnConfirm'), 'the question does not come');
  }));

test('things in the store room open in their order', () =>
  look(async player => {
    await office(player);
    await player.tap('btnConfirm');
    await player.tap('catclick');
    for (const clue of ['sauce', 'umbrella', 'calendar', 'photo', 'carton', 'receipt']) await player.tap(clue);
    await player.tap('btnConfirm');

    await player.tap('rule'); // only pulls the paper out
    await player.wait(2.5);
    expect(count(player)).toBe('已找到线索：0/4');
    await player.drag('groundtool', [-200, 100]);
    expect(player.sees('groundtool')).toBe(true);
    await player.tap('stand'); // behind the boards
    await player.wait(2.5);
    expect(count(player)).toBe('已找到线索：0/4');
    await player.tap('boxclose');
    await player.tap('windowworld'); // nothing to see yet: closes again
    expect(player.sees('boxclose')).toBe(true);
    await player.drag('groundtool', 'muban');
    await player.tap('stand');
    await player.wait(2.5);
    expect(count(player)).toBe('已找到线索：1/4');
  }));

test('the wardrobe opens in its order, and what is looked at from close by counts when it is closed', async () => {
  const { problem } = await playThrough(23980, 'win', async any => {
    const player = any as Player;
    await player.tap('calendar');
    expect(count(player)).toBe('已找到线索：0/12');
    await player.tap('calendarWindow');
    for (const clue of ['bread', 'slippers', 'plug', 'cup', 'remote', 'bin']) await player.tap(clue);
    for (const clue of ['photo', 'phone']) {
      await player.tap(clue);
      await player.tap(`${clue}Window`);
    }
    await player.wait(3);
    await player.drag('yifuDrag1', [300, 0]);
    expect(player.reads('talkGirl')).toContain('先找够十条线索');
    expect(player.sees('yifuDrag1')).toBe(true);
    await player.tap('shouBtn');
    expect(player.sees('hand')).toBe(false);
    await player.tap('shouBtn');
    await player.tap('hand');
    await player.until(() => count(player) === '已找到线索：10/12', 'the hand is not listed');
    await player.drag('yifuDrag1', [50, -80]); // not far enough
    expect(player.sees('yifuDrag1')).toBe(true);
    for (const piece of ['yifuDrag1', 'yifuDrag2']) await player.drag(piece, [300, 0]);
    await player.tap('lock');
    await player.drag('yaoshiDrag', [-200, 200]); // beside the lock
    expect(player.sees('yaoshiDrag')).toBe(true);
    throw new Error(ENOUGH);
  });
  expect(problem).toBe(ENOUGH);
});

test('a cover that is tapped twice shows how it wants to be moved', async () => {
  const { problem } = await playThrough(23974, 'win', async any => {
    const player = any as Player;
    for (const isShown of [false, true]) {
      await player.tap('daizi1');
      await player.wait(1);
      expect(player.sees('tipHand')).toBe(isShown);
    }
    throw new Error(ENOUGH);
  });
  expect(problem).toBe(ENOUGH);
});

test('a search in vain is answered, and a clue that was found tells its line again', async () => {
  const { problem } = await playThrough(23963, 'win', async any => {
    const player = any as Player;
    const said = () => player.reads('msg');
    const sky = [-250, 300] as const;
    await player.slide(sky, sky);
    expect(said()).toBe('这里没有，再找找');
    await player.wait(3);
    await player.tap('map');
    await player.wait(3);
    await player.slide(sky, sky);
    expect(said()).toBe('白忙一场，换个地方');
    await player.tap('map'); // found already: told again, not counted again
    expect(said()).toContain('饭店三十年前就拆了');
    expect(count(player)).toBe('已找到线索：1/4');
    throw new Error(ENOUGH);
  });
  expect(problem).toBe(ENOUGH);
});

test('after four touches in vain a clue gives a sign', async () => {
  const { problem } = await playThrough(23963, 'win', async any => {
    const player = any as Player;
    const layer = () => [...stage.root.all()].find(({ name }) => name === 'scene_1_clue')!;
    const clues = () =>
      layer()
        .children.map(clue => clue.angle)
        .join();
    await player.until(() => player.sees('map'), 'the scene does not open');
    const atRest = clues();
    const stirs = async () => {
      for (let i = 0; i < 30; i++) {
        await player.wait(0.1);
        if (clues() !== atRest) return true;
      }
      return false;
    };
    for (let i = 1; i <= 4; i++) {
      await player.slide([-250, 300], [-250, 300]);
      expect(await stirs()).toBe(i === 4);
    }
    throw new Error(ENOUGH);
  });
  expect(problem).toBe(ENOUGH);
});

test('a tip names what can be found now, and no more what has been opened', async () => {
  const { problem } = await playThrough(23961, 'win', async any => {
    const player = any as Player;
    for (const clue of ['poster', 'ice']) await player.tap(clue);
    await player.wait(3);
    expect(tip()).toEqual(['点击柜台上的热茶']); // the fur comes first in the list, but he still hides it
    await player.tap('yetiBtn');
    expect(tip()).toEqual(['点击雪怪脚边的毛']);
    throw new Error(ENOUGH);
  });
  expect(problem).toBe(ENOUGH);
});

test('a tip leaves out the tap that opened a picture, or brought a tool to light', async () => {
  const { problem } = await playThrough(25478, 'win', async any => {
    const player = any as Player;
    await player.tap('baobaoClick');
    for (const clue of ['packs', 'stain1', 'receipt1', 'video']) await player.tap(clue);
    expect(tip()).toEqual(['看完再点一下']);
    await player.tap('videoWindow');
    await player.until(() => player.sees('tears'), 'nobody tastes it');
    for (const thing of ['tears', 'btnConfirm']) await player.tap(thing);
    for (const clue of ['fan2', 'garlic', 'pond', 'glass', 'nails', 'word']) await player.tap(clue);
    await player.until(() => player.sees('btnLayer'), 'she does not come');
    expect(tip()).toEqual(['点击她的包，拖动手帕到她脸上，点击手帕']);
    await player.tap('koudaiclick');
    expect(tip()).toEqual(['拖动手帕到她脸上，点击手帕']);
    throw new Error(ENOUGH);
  });
  expect(problem).toBe(ENOUGH);
});

test('a thing that is a clue and a tool is lifted only once it has been looked at', async () => {
  const { problem } = await playThrough(23973, 'win', async any => {
    const player = any as Player;
    for (const clue of ['nan_top_box', 'nv_top_box', 'rod', 'suitcase', 'letter']) await player.tap(clue);
    for (const clue of ['chick', 'fan', 'speaker', 'socks', 'takeaway', 'ship_top_box']) await player.tap(clue);
    await player.tap('btnConfirm');
    await player.drag('qiaozi', 'xiangzi_close');
    await player.wait(3);
    expect([count(player), player.sees('pills')]).toEqual(['已找到线索：0/6', false]);
    await player.tap('qiaozi');
    await player.wait(3);
    await player.slide([-298, -604], [20, -333]); // its card, which shows where the tool lies
    await player.wait(1);
    expect([player.sees('tipHand'), player.sees('pills')]).toEqual([true, false]);
    await player.drag('qiaozi', 'xiangzi_close');
    await player.wait(3);
    expect([count(player), player.sees('pills')]).toEqual(['已找到线索：1/6', true]);
    throw new Error(ENOUGH);
  });
  expect(problem).toBe(ENOUGH);
});

test('once the soup is poured, the question takes no answer any more', async () => {
  const { problem } = await playThrough(23975, 'win', async player => {
    await pourTea(player as never);
    expect((player as Player).sees('btnConfirm')).toBe(false);
    throw new Error(ENOUGH);
  });
  expect(problem).toBe(ENOUGH);
});

test('a cupboard door gives way to a slow finger, and not to one that goes the wrong way', async () => {
  const { problem } = await playThrough(23977, 'win', async any => {
    const player = any as Player;
    for (const clue of ['bed', 'wind', 'lamp', 'bag', 'chat', 'chatWindow', 'btnConfirm']) await player.tap(clue);
    await player.swipe('guizi', 'right', 40);
    expect(player.sees('gloves')).toBe(false);
    await player.swipe('guizi', 'left', 40);
    expect(player.sees('gloves')).toBe(true);
    throw new Error(ENOUGH);
  });
  expect(problem).toBe(ENOUGH);
});

test.each([
  [1, true],
  [2, false], // there it moves the picture
])('in a picture enlarged %d times a slow finger pulls the book away: %s', async (scale, isPulled) => {
  const { player, level, leave } = await visitLevel(23972);
  await player.free();
  const hunt = level as ZovivLevelBase;
  hunt.named('imgParentNode').get(doubleFingerScaleCtl)!.zoomTo(scale, hunt.named('book'));
  await player.swipe('book', 'up', 40);
  expect(player.sees('contract')).toBe(isPulled);
  leave();
});

test('no other clue is taken while somebody comments, and an answer that changes nothing leaves the question', async () => {
  const { problem } = await playThrough(23978, 'win', async any => {
    const player = any as Player;
    const isAsked = () => player.sees('btnConfirm');
    await player.tap('seeds1');
    await player.slide([110, -85], [110, -85]); // on the bed, while the clue is still told
    await player.wait(1);
    expect(count(player)).toBe('已找到线索：1/6');
    await player.drag('yanjingDrag', [200, -300]);
    for (const clue of ['bed1', 'record1', 'paper1', 'mirror1', 'bell1']) await player.tap(clue);
    await player.until(isAsked, 'the question does not come');
    await player.tap('btnCancel');
    expect([isAsked(), player.reads('msg')]).toEqual([true, '哪有诡，就你话最多']);
    await player.tap('btnConfirm');
    expect(isAsked()).toBe(false);
    throw new Error(ENOUGH);
  });
  expect(problem).toBe(ENOUGH);
});

test('the ring of the right answer lies above the cover, and goes with the answer', async () => {
  const { problem } = await playThrough(25472, 'win', async any => {
    const player = any as Player;
    for (const clue of ['call', 'bottle', 'list', 'sweat', 'mirror2']) await player.tap(clue);
    await player.until(() => player.sees('btnConfirm'), 'the question does not come');
    const rings = () => stage.root.all().filter(({ name, live }) => name === 'tipRing' && live);
    current.ZcTipsHelper!.show(1);
    expect(rings().map(ring => ring.parent!.name)).toEqual(['choosebtnlayout']);
    await player.tap('btnConfirm');
    expect(rings()).toEqual([]);
    throw new Error(ENOUGH);
  });
  expect(problem).toBe(ENOUGH);
});

test('a tip rings what uncovers a clue, wherever that is, and then the clue', async () => {
  const { player, level, leave } = await visitLevel(25481);
  const hunt = level as ZovivLevelBase;
  const isRinged = (thing: string) => {
    const [ring] = stage.root.all().filter(({ name, live }) => name === 'tipRing' && live);
    return ring !== undefined && distance(ring.worldMiddle, hunt.named(thing).worldMiddle) < 1;
  };
  for (const clue of ['paste', 'towel', 'lipstick', 'advert', 'advertWindow']) await player.tap(clue);
  for (const clue of ['comb', 'slippers', 'noodles', 'alarm']) await player.tap(clue);
  await player.wait(3);
  expect(hunt.func_getTips()).toBe('右滑左边的窗帘，点击墙砖');
  expect(isRinged('chuanglian')).toBe(true);
  await player.swipe('chuanglian', 'right');
  await player.tap('window');
  await player.wait(3);
  expect(hunt.func_getTips()).toBe('点击电视机，再点击镜子上的手印');
  expect(isRinged('dianshijiClick')).toBe(true);
  await player.tap('dianshijiClick');
  await player.wait(0.1);
  expect(isRinged('henzi')).toBe(true);
  leave();
});

test('a clue that is dragged shows that it wants a tap', () =>
  look(async player => {
    await player.drag('coffee', [250, 100]);
    await player.wait(1);
    expect(player.sees('tipHand')).toBe(true);
    expect(count(player)).toBe('已找到线索：0/4');
  }));

test('a find that is commented on while the next one flies lets no third one fly beside it', async () => {
  const { problem } = await playThrough(23978, 'win', async any => {
    const player = any as Player;
    await player.tap('seeds1');
    await player.drag('yanjingDrag', [0, -250]);
    for (const clue of ['bed1', 'record1', 'paper1', 'mirror1', 'bell1', 'btnConfirm']) await player.tap(clue);
    await player.tap('guiziBtn2');
    for (const clue of ['weight', 'drool', 'cone', 'bone', 'tape2', 'friends', 'friendsWindow']) await player.tap(clue);
    const flying = stage.root.all().find(({ name }) => name === 'clue_anim')!;
    const pills = [75, 148] as const;
    await player.slide(pills, pills);
    await player.wait(0.3);
    expect(flying.children.length).toBe(1);
    throw new Error(ENOUGH);
  });
  expect(problem).toBe(ENOUGH);
});

test('the tip leads to the door that somebody knocks at, and then to the answer', async () => {
  const { problem } = await playThrough(23967, 'win', async any => {
    const player = any as Player;
    for (const clue of ['suitcase', 'melon', 'slippers', 'sofa', 'remote']) await player.tap(clue);
    for (const clue of ['noodles', 'pan', 'list', 'apron', 'beer', 'drawer_click_box', 'phone_click_box'])
      await player.tap(clue);
    await player.drag('clothes', [-100, -150]);
    await player.drag('key', 'safe_box');
    await player.swipe('curtain_top_box', 'left');
    for (const clue of ['ticket', 'trousers', 'belt', 'sock', 'lock']) await player.tap(clue);
    await player.until(() => player.sees('doorNode'), 'nobody knocks');
    expect(tip()).toEqual(['点击敲响的门']);
    await player.tap('doorNode');
    expect(tip()).toEqual(['选择“出差的爸爸”']);
    throw new Error(ENOUGH);
  });
  expect(problem).toBe(ENOUGH);
});

test('an open chat is not begun again by taps on the phone below it', async () => {
  const { problem } = await playThrough(23979, 'win', async any => {
    const player = any as Player;
    for (const clue of ['chair', 'chat', 'chatWindow', 'roll', 'medal', 'prints', 'btnConfirm']) await player.tap(clue);
    for (const thing of ['fengtiao', 'fengtiao', 'door3_click', 'toliet_kg', 'faucet_click']) await player.tap(thing);
    for (const clue of ['slipper', 'delivery', 'curtain', 'water', 'mail', 'rules', 'brush', 'key', 'rice'])
      await player.tap(clue);
    await player.tap('btnConfirm');
    for (const clue of ['pillow', 'games', 'poster', 'plans', 'bill']) await player.tap(clue);
    await player.until(() => player.sees('phone_light'), 'the phone stays dark');
    await player.wait(2);
    const phone = [-60, -404] as const;
    for (let i = 0; i < 3; i++) await player.slide(phone, phone);
    for (let i = 0; i < 2; i++) await player.tap('btn_send');
    await player.wait(0.8);
    expect(player.sees('btn_send')).toBe(false);
    throw new Error(ENOUGH);
  });
  expect(problem).toBe(ENOUGH);
});

test('nobody goes on about the last find once a picture is looked at from close by', async () => {
  const { problem } = await playThrough(23974, 'win', async any => {
    const player = any as Player;
    await player.swipe('daizi1', 'up');
    for (const clue of ['notice', 'spray', 'tenth', 'leak', 'piciure1', 'piciure1Window']) await player.tap(clue);
    await player.swipe('daiziDrag2', 'down');
    for (const thing of ['pingmu', 'cards', 'pingmu']) await player.tap(thing);
    for (let i = 0; i < 20; i++) {
      await player.wait(0.2);
      expect([player.sees('pingmuWindow'), player.sees('talkMan')]).toEqual([true, false]);
    }
    throw new Error(ENOUGH);
  });
  expect(problem).toBe(ENOUGH);
});

test.each([
  ['the last clue', 25473, lastClue],
  ['the tape that is the last clue', 25481, tape],
  ['the soup that is the last answer', 23975, pourTea],
])('whoever has %s has won: no touch counts any more, and the time is not up', async (_, id, win) => {
  const { player, level, leave } = await visitLevel(id);
  await win(player as never);
  for (let i = 0; i < 60; i++) {
    await player.wait(0.05);
    const { takesTouches, isBusy, isDecided } = level as ZovivLevelBase;
    expect([takesTouches, isBusy || isDecided]).toEqual([false, true]);
  }
  expect(await player.outcome()).toBe('won');
  leave();
});
