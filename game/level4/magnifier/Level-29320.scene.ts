// Night shift at a funeral parlour. Under four sheets lie a dummy, a colleague with a phone, somebody with
// a bell who wants to be fetched, and a man who only fell asleep. In the morning there is a fifth sheet.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { sheetOver, underGlass } from './underGlass.scene.ts';

/**
 * Shorthand for slots and pieces that start out of sight. Under the sheets these are the label,
 * the phone, the bell and the plaster, which come out through the `shows` of a secret or of an
 * act. The drop of blood has no such mark, because it has to be seen from the start.
 */
const hidden = true;
/**
 * Marks a look that the verdict doesn't depend on. What is left without it must be done: nothing
 * for the first two men, the telephone for the third, and for the fourth the sheet, the drawer and
 * the hand, which are just the finds 411, 414 and 415 in the plays. Putting it on one of these
 * would let the check be judged without that step.
 */
const spare = true;
/**
 * The sheet is a slot of the person who lies under it, so an act or a secret can take it away by
 * the name `bu`. The level class looks for the same name when it sets up the bodies of the back
 * layer, where it switches this slot off and the others on; under another name the sheet would
 * stay on there and the lens would show cloth. Its `z` of 98 puts it over the plaster at 92, while
 * the drop of blood at 99 still shows on top.
 */
const sheet = { bu: { icon: sheetOver('white'), at: 'feet', size: 580, dy: 14, z: 98 } } as const;
/** The end of the gauze, caught in the drawer. */
const wiggles = component('NodeAnimation', { motion: 'swing', size: 12, seconds: 0.5 });
/** What comes of a wrong verdict is seen without the sheet. */
const SLY = { motion: 'still', mood: 'smug', hides: ['bu'], shows: ['ling'] } as const;
/**
 * For the man who only fell asleep, after a wrong verdict. It takes the sheet off by itself,
 * because a button can be pressed while he is still covered, and his tears would then go unseen.
 * Unlike `SLY` it shows no extra thing.
 */
const WEEPS = { motion: 'still', mood: 'cry', hides: ['bu'] } as const;
/**
 * The resting act of those under the sheets, spread first into their `acts` so that the reactions
 * are added beside it.
 */
const still = { animation: 'still' } as const;
/** Whoever is judged under his sheet is seen as well. */
const uncovered = <const T extends string>(thing: T) => {
  // The verdict may come before anybody has lifted the sheet, so the reaction repeats what the
  // look under it does: for `pai` it hides `bu` and shows the label. The `const` type parameter
  // keeps the literal `'pai'` instead of a plain string, so the name can still be checked against
  // the person's slots.
  const seen = { hides: ['bu'], shows: [thing] } as const;
  // One act serves two outcomes, since being judged wrongly and being let off look the same on
  // these two.
  const angry = { motion: 'shake', mood: 'angry', ...seen } as const;
  // The motions and moods are those of `reacts` in the scene, nod with joy and shake with anger,
  // written out again because here they also have to change the slots. Whoever alters one place
  // has to alter the other, or the first two men will react differently from what the scene says.
  return { ...still, caught: { motion: 'nod', mood: 'joy', ...seen }, wronged: angry, spared: angry } as const;
};
/**
 * Drawn around the origin, with a faint pane inside the frame so that what lies behind stays
 * visible. The frame is a square of 100 with a stroke 9 wide, half of which falls outside the
 * square; that is why the box measures 108 and not 100, as a tighter one would cut the edge.
 */
const lens = drawing(
  () =>
    rect(-46, -46, 92, 92, '#dff4ff', 8, 'opacity=".2"') +
    rect(-50, -50, 100, 100, 'none', 12, 'stroke="#6b48a8" stroke-width="9"'),
  () => ({ x: -54, y: -54, width: 108, height: 108 }),
);
/** Seen from above, like whoever lies on it. */
const bier = drawing(
  () =>
    rect(-128, -560, 256, 590, '#8f97ad', 22) +
    rect(-114, -546, 228, 562, '#dfe9f5', 16) +
    rect(-94, -500, 188, 150, '#ffffff', 34),
  () => ({ x: -128, y: -560, width: 256, height: 590 }),
);
/** The three ways to look: under the sheet, at the chest, and through everything. */
const looks = (
  lifted: string,
  heart: string | readonly ['talk1', string],
  through: string,
  shows: readonly string[] = [],
) =>
  [
    { name: '布', at: 'all', by: 'up', spare, hides: ['bu'], shows, says: lifted },
    { name: '胸口', at: 'chest', by: 'ting', spare, says: heart },
    { name: '他身上', at: 'belly', by: 'jing', spare, says: through },
  ] as const;

/**
 * The fourth check is a chain: lifting the sheet is secret 1, the drawer is 414, which the tool
 * `sha` names as its source, and the hand is 415. `after: [1]` keeps the gauze from working
 * through the sheet, and `deeper` is the answer until then. Pressing the right button before the
 * hand is dressed gets the `early` line. Several names are used by the level class and must stay
 * the same in both: `shuben` and `daben`, the tools `ting` and `jing`, the sound `heart`, and
 * `xin`, the clerk's own chest, where the stethoscope beats in checks 1 and 3.
 */
export default underGlass({
  id: 29320,
  name: '值夜班听见心跳',
  title: '值夜班，听听谁有心跳',
  set: { swipeReach: 30 },
  levelType: '真假',
  view: { at: [-20, -40], width: 680 },
  buttons: ['没心跳', '有心跳'],
  scale: 0.8,
  hasGlass: false,
  covers: 'there',
  reacts: { caught: ['nod', 'joy'], wronged: ['shake', 'angry'], spared: ['shake', 'angry'] },
  sounds: { heart: { sound: 'heart' } },
  tools: {
    ting: ['icon:stethoscope', '听诊器'],
    jing: [lens, '透视镜'],
    sha: ['bandage', '纱布', '414'],
  },
  voice: 'man',
  bubbles: {
    talk1: { at: [-230, 110], who: 'mainSk' },
    talk2: { at: [60, 130], who: 'after_win2', tail: 'right', voice: 'man' },
    laoban: { at: [300, -330], who: 'dianhua', tail: 'right', voice: 'oldMan' },
    talk3: { at: [300, -330], who: 'dianhua', tail: 'right', voice: 'woman' },
  },
  lines: {
    start: ['laoban', '小李，你今晚值夜班，好好干', 2.5],
    start2: ['talk1', '四位都盖好了，谁在咚咚响'],
    wrong: ['talk1', '不对，他刚才翻了个身'],
    wrong_2: ['talk1', '坏了，刚才是我自己的心跳'],
    lose: ['talk1', '天亮了，大家都起来找早饭'],
    win: ['talk1', '睡着的都叫醒了，我也眯会'],
    win2: ['talk2', '小李，我是白班的，几点了'],
    win3: ['talk1', '您睡过三个班了'],
  },
  vain: {
    bier: { tool_sha: ['talk1', '手在布底下呢，先掀布'] },
    mainSk: { tool_ting: ['talk1', '咚咚咚，这是我自己的'], tool_sha: ['talk1', '纱布给破了口子的那位'] },
  },
  checks: [
    {
      hello: ['talk1', '第一位，掀开布看看'],
      people: [
        {
          kept: person('man', { color: 'teal', skin: 'pale' }),
          who: person('man', {
            color: 'teal',
            skin: 'pale',
            acts: uncovered('pai'),
            slots: { pai: { icon: 'label', at: 'handRight', size: 90, hidden }, ...sheet },
          }),
          secrets: [...looks('嘎吱', ['talk1', '里面一点声音都没有'], '里面是空的，就一张说明书', ['pai'])],
        },
      ],
      right: 0,
      bye: ['talk1', '培训用的假人，吓我一跳'],
      no: ['talk1', '他连心都没有，哪来的心跳'],
    },
    {
      hello: ['talk1', '第二位，布底下怎么发光'],
      people: [
        {
          kept: person('clerk', { color: 'orange' }),
          who: person('clerk', {
            color: 'orange',
            acts: uncovered('ji'),
            slots: { ji: { icon: 'mobile-phone', at: 'handRight', size: 100, hidden }, ...sheet },
          }),
          secrets: looks('等下，这局马上赢了', '咚咚，咚咚，耶', '还剩两格血，别照', ['ji']),
        },
      ],
      right: 1,
      bye: ['talk1', '老王，你不是说你请假了吗'],
      no: ['talk1', '没心跳？那谁在玩手机'],
    },
    {
      hello: ['talk1', '第三位，布底下叮铃响'],
      people: [
        {
          kept: person('undead'),
          who: person('undead', {
            mood: 'asleep',
            acts: { ...still, wronged: SLY, spared: SLY },
            slots: { ling: { icon: 'bell', at: 'handRight', size: 90, hidden }, ...sheet },
          }),
          secrets: [
            ...looks('叮铃铃', '没动静，就是有点凉', '叮，别照，我见不得光', ['ling']),
            {
              name: '电话',
              at: 'all',
              by: 'tap',
              where: [310, -478, 110, 110],
              act: ['stomp', 'angry'],
              says: ['talk3', '这里是殡仪馆，特殊情况是吗？我们这就出发', 2.5],
            },
          ],
        },
      ],
      right: 2,
      bye: ['one', '谁打的电话，我刚躺热'],
      no: ['talk1', '心跳没有，铃铛有，得打电话'],
    },
    {
      hello: ['talk1', '最后一位手破了，包好再听'],
      people: [
        {
          kept: person('worker', { mood: 'asleep' }),
          who: person('worker', {
            mood: 'asleep',
            acts: { ...still, wronged: WEEPS, spared: WEEPS },
            slots: {
              bao: { icon: 'adhesive-bandage', at: 'handRight', size: 76, z: 92, hidden },
              ...sheet,
              kou: { icon: 'drop-of-blood', at: 'handRight', size: 56, z: 99 },
            },
          }),
          secrets: [
            { name: '布', at: 'all', by: 'up', hides: ['bu'], says: '谁掀我被子，手疼' },
            { name: '胸口', at: 'chest', by: 'ting', spare, says: '咚咚，哎哟，我的手，呼' },
            { name: '他身上', at: 'belly', by: 'jing', spare, says: '昨天换灯泡，从梯子上睡下来的' },
            {
              name: '抽屉',
              at: 'all',
              by: 'down',
              where: [-310, -490, 120, 110],
              says: ['talk1', '抽屉里有纱布'],
            },
            {
              name: '他的手',
              at: 'right',
              by: 'sha',
              deeper: '手在布底下呢',
              after: [1],
              hides: ['kou'],
              shows: ['bao'],
              act: ['wakeUp', 'happy'],
              says: '不疼了，我这是睡哪了',
            },
          ],
        },
      ],
      right: 1,
      early: ['one', '心跳是有，手还疼着呢'],
      bye: ['talk1', '修灯的，灯还没亮呢，快起来'],
      no: ['talk1', '没心跳？他听完都哭了'],
    },
  ],
  game: {
    place: picture(backdrop('hospitalCorridor', 'night')),
    bier: picture(bier, { at: [125, -160] }),
    after_lose: group(
      {
        tian: picture(backdrop('hospitalCorridor')),
        wang: figure(person('clerk', { color: 'orange', acts: { animation: 'lookAround' } }), {
          at: [-40, -330],
          scale: 0.7,
        }),
        ling: figure(person('undead', { acts: { animation: 'lookAround' } }), { at: [110, -330], scale: 0.7 }),
        deng: figure(
          person('worker', {
            slots: {
              before_found_415: { icon: 'drop-of-blood', at: 'handRight', size: 56 },
              after_found_415: { icon: 'adhesive-bandage', at: 'handRight', size: 76, hidden },
            },
            acts: { animation: 'lookAround' },
          }),
          { at: [260, -330], scale: 0.7 },
        ),
      },
      { hidden },
    ),
    xin: area([120, 120], { at: [-230, -160] }),
    mainSk: figure(
      person('clerk', {
        color: 'navy',
        slots: { deng: { icon: 'flashlight', at: 'handRight', size: 90 } },
        acts: {
          animation: { motion: 'still', mood: 'scared' },
          at_win: { motion: 'nod', mood: 'sleepy' },
          at_win2: { motion: 'still', mood: 'shocked' },
        },
      }),
      { at: [-230, -395], scale: 0.84 },
    ),
    after_win2: figure(
      person('oldMan', {
        mood: 'sleepy',
        slots: { bei: { icon: sheetOver('white'), at: 'feet', size: 300, dy: 14, z: 98 } },
        acts: { animation: 'wakeUp' },
      }),
      { at: [125, -395], scale: 0.8, hidden },
    ),
  },
  front: {
    place2: group({ before_found_211: picture('glow', { at: [125, -190], size: 330, opacity: 190 }) }, { hidden }),
  },
  desk: {
    place3: group(
      { paper: picture('sheet', { size: [206, 62] }), text: words('带铃铛的打这个', { letters: 25 }) },
      { at: [246, -405], angle: -5, hidden },
    ),
    before_found_414: group({
      shut: picture('nightstand', { at: [-310, -478], size: 105 }),
      after_4: group({ gauze: picture('bandage', { at: [-290, -462], size: 62, has: [wiggles] }) }, { hidden }),
    }),
    after_found_414: picture(drawProp('nightstand', { open: 1 }), { at: [-310, -478], size: 105, hidden }),
    shuben: group(
      { click: area([0, 0]), ben: picture('icon:notebook', { size: 60 }) },
      { at: [-310, -395], size: [90, 76] },
    ),
    dianhua: picture('icon:telephone', { at: [310, -478], size: 105 }),
    daben: group(
      {
        click: area([0, 0]),
        page: picture('sheet', { size: 520 }),
        text: words('有心跳的\n我们不收', { letters: 62 }, { at: [0, 0] }),
      },
      { at: [0, -100], size: [520, 520], hidden },
    ),
  },
});
