// A family photo, and mother is missing: she has been making elixir for a thousand years. She comes out, and nobody else
// can be seen. Three come during play: two out of a hole in the rock, and the mother, who has always held the camera.

import { person } from '../../../art/index.ts';
import { standee } from '../../../workshop/kit/crowd.ts';
import { backdrop, figure, group, picture, window } from '../../../workshop/kit/index.ts';
import { groupPhotoScene } from './groupPhoto.scene.ts';

/**
 * Named so that `{ hidden }` can be written in shorthand for whatever waits for its turn.
 */
const hidden = true;
/**
 * Here y grows upwards, so the back row at -190 stands higher in the picture than the front row at
 * -590. It is also a little smaller, 0.7 against 0.74, which makes it look farther away.
 */
const BACK = { y: -190, scale: 0.7 } as const;
const FRONT = { y: -590, scale: 0.74 } as const;
/**
 * Puts a person into a row: `stands(-284, BACK)` gives `{ at: [-284, -190], scale: 0.7 }`. The
 * mother spreads the result to add `hidden` to it.
 */
const stands = (x: number, { y, scale }: typeof BACK | typeof FRONT) => ({ at: [x, y], scale }) as const;
/**
 * One antler for three heads. `dx` moves it off the middle of the head, and a pair is the same
 * antler at -28 with `flip` and at 28 without. Change size or grip here, and the horn that leaves
 * the hero still looks like the one the prince gets.
 */
const horn = { icon: 'draw:antler', at: 'head', size: 90, grip: [0.35, 0.95] } as const;

/**
 * His right horn exists twice: `king_longjiao1` lies on its side, turned by 95, and
 * `king_longjiao2` waits upright at 28, the mirror of the left one at -28. The `king_horn` fault
 * hides the first and shows the second, so both slot names must stay as the fault spells them.
 */
const king = person('emperor', {
  color: 'teal',
  slots: {
    hat: { look: 'emperorHat', hidden },
    left: { ...horn, dx: -28, flip: true },
    king_longjiao1: { ...horn, dx: 40, dy: 12, turn: 95 },
    king_longjiao2: { ...horn, dx: 28, hidden },
  },
});
/**
 * The eye bags and the phone are separate slots because the faults `eyes` and `phone` each hide
 * one of them by name. The moustache belongs to his face and no fault touches it.
 */
const father = person('official', {
  slots: {
    father_heiyanquan: { look: 'eyeBags' },
    beard: { look: 'moustache', color: 'black' },
    father_shouji: { icon: 'mobile-phone', at: 'handRight', size: 100 },
  },
});
/**
 * Two faults meet on him. `whisk` hides `fucheng1`, while `bow` works the other way and shows
 * something that was not there: the rosette, 60 below the neck and with a high `z` so that the
 * long beard does not cover it.
 */
const immortal = person('oldMan', {
  wears: 'scholar',
  color: 'orange',
  hair: 'topknot',
  slots: {
    beard: { look: 'longBeard' },
    fucheng1: { icon: 'draw:whisk', at: 'handLeft', size: 140 },
    immortal_lingjie: { icon: 'rosette', at: 'neck', size: 70, dy: 60, z: 99, hidden },
  },
});
/**
 * `animation` is the act he begins with, so he stands with his back to the camera. `sorcerer_2`
 * names no view, which turns him round once he has been double tapped. The crab is a slot of its
 * own, as the `claw` fault takes it out of his hand.
 */
const sorcerer = person('scholar', {
  color: 'purple',
  mood: 'smug',
  slots: { sorcerer_wuqi: { icon: 'crab', at: 'handLeft', size: 110 } },
  acts: { animation: { view: 'back' }, sorcerer_2: { motion: 'idle', mood: 'happy' } },
});
/**
 * He starts with the left horn alone. The other is already in place but hidden, and the `horn`
 * fault shows it through `gives` at the moment the hero's horn is hidden, so that one horn seems
 * to change heads.
 */
const prince = person('scholar', {
  hairColor: 'blue',
  color: 'sky',
  slots: { left: { ...horn, dx: -28, flip: true }, prince_longjiao: { ...horn, dx: 28, hidden } },
});
/**
 * His single horn sits near the middle, at 10, since it is no part of a pair. He begins sideways,
 * and `hero2` leaves out the view to bring him round to the front.
 */
const hero = person('boy', {
  hair: 'buns',
  hairColor: 'black',
  wears: 'playsuit',
  color: 'red',
  slots: { hero_longjiao1: { ...horn, dx: 10 } },
  acts: { animation: { view: 'side' }, hero2: { motion: 'idle', mood: 'joy' } },
});
/**
 * She is the portrait in the finished print. The `mum` among the people is a second figure with a
 * fan, who turns up during play, so a change of dress or colour has to be made in both.
 */
const mother = person('consort', { color: 'pink', mood: 'joy' });
/**
 * Builds the two relatives from the rock, who differ in what sits on the head, in the snack and in
 * the colour of the shorts: `kin('shrimp', 'popcorn', 'orange')` is the first. Both stand in the
 * hidden group `kin`, which the `claw` fault opens as a whole.
 */
const kin = (icon: string, snack: string, color: 'orange' | 'red') =>
  person('man', {
    skin: 'red',
    hair: 'none',
    wears: 'shorts',
    color,
    mood: 'joy',
    slots: {
      helmet: { icon, at: 'head', size: 110 },
      snack: { icon: snack, at: 'handRight', size: 120 },
    },
  });

/**
 * The numbers in `wish_N`, `before_N` and `after_N` follow the order of `faults`: `king_horn` is
 * fourth, so a horn dragged to the king gets one answer before it is mended and another after. A
 * fault put in between shifts them all. A fault without a gesture of its own is a tap. `elixir`
 * clears the cauldron as it opens `mum`, because both stand at x 255 in the front row. In the
 * print her feet are at -1010, far below a window 970 high, so she is cut off and fills it.
 */
export default groupPhotoScene({
  id: 30808,
  name: '哪吒家的全家福',
  title: '拍好哪吒家的全家福',
  set: { swipeReach: 30 },
  TimerNum: 0,
  levelType: '找茬',
  photo: '全家都在（在妈妈后面）',
  view: { at: [0, 10], width: 750 },
  voices: { king: 'man', father: 'man', immortal: 'oldMan', sorcerer: 'man', prince: 'man', hero: 'boy', mum: 'woman' },
  bubbles: { she: { at: [40, 212], who: 'portrait' } },
  vain: {
    before_3: { hole: ['hero_talk', '洞里有人喊，瓶盖夹不开'] },
    ding: {
      claw: ['father_talk', '媳妇炼丹，不炖海鲜'],
      horn: ['father_talk', '龙角别扔，有人正缺一只'],
      else: ['father_talk', '别看了，你妈看你半天了'],
    },
    king: {
      elixir: ['king_talk', '我活够久了，问问炉子里那位'],
      claw: ['king_talk', '这是我海里的兵，自家人别夹'],
    },
    before_4: { king: { horn: ['king_talk', '我不缺角，我是歪了一只'] } },
    after_4: { king: { horn: ['king_talk', '我两只都正过来了，不缺'] } },
    father: {
      elixir: ['father_talk', '媳妇的药，我哪敢吃'],
      horn: ['father_talk', '官帽够宽了，再插进不了门'],
      else: ['father_talk', '你妈一照相，准往前挤'],
    },
    before_2: { prince: { elixir: ['prince_talk', '我没病，就是头上少点啥'] } },
    after_2: { prince: { elixir: ['prince_talk', '我没病，角都长齐了'] } },
    before_9: { father: ['father_talk', '昨晚几点睡的，都写我脸上'] },
    before_6: { immortal: ['immortal_talk', '别人过节都戴花，我胸口空着'] },
  },
  lines: {
    wish_3: ['hero_talk', '洞里有人喊，瓶盖夹不开'],
    wish_4: ['king_talk', '我左边信号满格，右边没有'],
    wish_8: ['father_talk', '怪了，走到这儿就没钱了'],
    wish_11: ['father_talk', '媳妇说就差一颗，说了一千年'],
    win: ['', '妈，你把我们全挡住了'],
    win2: ['she', '一千年没拍照了，我站前面点'],
  },
  people: {
    king: figure(king, stands(-284, BACK)),
    father: figure(father, stands(-116, BACK)),
    immortal: figure(immortal, stands(100, BACK)),
    sorcerer: figure(sorcerer, stands(265, BACK)),
    prince: figure(prince, stands(-130, FRONT)),
    hero: figure(hero, stands(50, FRONT)),
    mum: figure(
      person('consort', {
        color: 'pink',
        mood: 'joy',
        slots: { fan: { icon: 'folding-hand-fan', at: 'handLeft', size: 100 } },
        acts: { animation: { motion: 'happy', mood: 'joy' } },
      }),
      { ...stands(255, FRONT), hidden },
    ),
  },
  faults: {
    sorcerer_back: {
      on: ['sorcerer', 'chest', 0, -10],
      place: { size: [150, 370] },
      double: true,
      acts: 'sorcerer_2',
      tips: '双击背对镜头的妖人',
      says: '我后脑勺更上相',
    },
    horn: {
      on: ['hero', 'hat'],
      onto: 'prince',
      hides: 'hero_longjiao1',
      gives: { prince: 'prince_longjiao' },
      tips: '拖动龙角给龙太子',
      says: ['prince_talk', '借了三百年，可算还了'],
    },
    claw: {
      on: ['sorcerer', 'handLeft'],
      onto: 'hole',
      hides: 'sorcerer_wuqi',
      opens: 'kin',
      tips: '拖动妖人手里的螃蟹到石洞',
      says: ['king_talk', '亲戚来了，还自带爆米花'],
    },
    king_horn: {
      on: ['king', 'hat', 20, 20],
      swipe: 'sideways',
      hides: 'king_longjiao1',
      shows: 'king_longjiao2',
      tips: '左滑龙王的歪龙角',
      says: '难怪最近信号不好',
    },
    whisk: {
      on: ['immortal', 'handLeft'],
      place: { size: [70, 84] },
      swipe: 'down',
      hides: 'fucheng1',
      tips: '下滑仙人的拂尘',
      says: '放下了，我又不是来扫地的',
    },
    bow: {
      on: ['immortal', 'neck', 0, -60],
      shows: 'immortal_lingjie',
      tips: '点击仙人的胸口，给他戴花',
      says: '上回戴花，还是成仙那天',
    },
    turn: {
      on: ['hero', 'body'],
      swipe: 'right',
      acts: 'hero2',
      tips: '右滑侧着身的男孩',
      says: '转过来了，海又不会跑',
    },
    foot: {
      on: ['hero', 'feet', 20, -57],
      thing: 'wallet',
      place: { size: 90 },
      tips: '点击男孩脚下的钱包',
      says: ['father_talk', '原来我的钱包在你脚下'],
    },
    eyes: {
      on: ['father', 'face'],
      hides: 'father_heiyanquan',
      tips: '点击爸爸的黑眼圈',
      says: '没熬夜，辅导作业辅导的',
    },
    phone: {
      on: ['father', 'handRight'],
      place: { size: [70, 84] },
      swipe: 'down',
      hides: 'father_shouji',
      tips: '下滑爸爸的手机',
      says: '媳妇发的，说前排归她',
    },
    elixir: {
      on: ['prince', 'feet'],
      thing: 'elixir',
      place: { at: [-35, -600], size: 84 },
      onto: 'ding',
      opens: 'mum',
      clears: 'ding',
      tips: '拖动仙丹到炼丹炉',
      says: ['mum_talk', '就差这颗，炼了一千年，谁拿的'],
    },
  },
  print: {
    all: window([694, 970], {
      beach: picture(backdrop('seaside', 'day', ['sun'])),
      portrait: picture(standee(mother, 2.3), { at: [0, -1010], anchor: [0.5, 0] }),
    }),
  },
  game: {
    shore: picture(backdrop('seaside')),
    beach: picture(backdrop('seaside'), { at: [0, 165] }),
    ding: picture(
      'cauldron',
      { stands: [255, -600], size: 190 },
      { yan: picture('icon:eyes', { at: [0, 4], size: 64 }) },
    ),
    hole: picture(
      'boulder',
      { stands: [-295, -620], size: 170 },
      { dark: picture('icon:hole', { at: [0, -10], size: 110 }) },
    ),
    kin: group(
      {
        one: figure(kin('shrimp', 'popcorn', 'orange'), { at: [-330, -560], scale: 0.5 }),
        two: figure(kin('lobster', 'cup-with-straw', 'red'), { at: [-235, -600], scale: 0.5 }),
      },
      { hidden },
    ),
  },
});
