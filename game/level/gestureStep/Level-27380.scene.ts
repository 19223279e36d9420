// A snake spirit wants to go out as a human being, and does it piece by piece.
// Her friend at the door has been one for longer, and still has a tail.

import { shape } from '../../../art/draw.ts';
import { animal, COVERED, drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, disguise, figure, group, picture, story, window, words } from '../../../workshop/kit/index.ts';
import { forbidden, toDrag, toGive } from '../../stagecraft/tipWords.ts';

/**
 * Lets a place be written as { at, size, hidden }. What carries it is out of sight at the start
 * and is shown by name later, as move22 is by an entry of the level's boxes, or fire by one of its
 * methods.
 */
const hidden = true;
/**
 * Put into the title, the tips and the lines from here, so that she is called the same throughout.
 * It is also handed to toDrag and toGive, which build parts of the tips.
 */
const HER = '青青';

/** The cave, seen from outside. */
const rock = drawing(
  () =>
    shape('-300,20 -300,-560 -150,-640 0,-590 90,-460 120,-260 150,-60 165,20', '#8f82a8') +
    shape('-300,20 -300,-500 -140,-560 -20,-520 60,-400 84,-200 104,20', '#a497bb'),
  () => ({ x: -300, y: -640, width: 470, height: 670 }),
);

/**
 * What the looks at_1 to at_4 have in common: hair, and a mermaid's body in place of legs. It is
 * spread first, and each look adds its own skin, mood and slots. The finished woman doesn't use
 * it, since she wears a sundress.
 */
const half = { hair: 'long', hairColor: 'black', wears: 'mermaid', color: 'green' } as const;
/**
 * The missing eye, covered from at_1 to at_3. A look states its slots whole: at_1 spreads this to
 * add fangs and tongue beside it, at_2 and at_3 take it as it is, and at_4 leaves it out, which is
 * how the patch gives way to the gem.
 */
const patch = { yanzhao: { look: 'eyepatch' } } as const;
/**
 * The finished form, used twice: as the look at_5 of the disguise, and as nv3 in the closing
 * picture outside. Sharing one drawing keeps her the same person when the view changes from the
 * room to the forest.
 */
const woman = person('woman', {
  hair: 'long',
  hairColor: 'black',
  wears: 'sundress',
  color: 'green',
  mood: 'joy',
});
/**
 * The number in a key is the id of the step that brings the look. Step 1 gives a green woman with
 * patch, fangs and forked tongue, step 2 takes the fangs and the tongue, step 3 the green skin,
 * step 4 trades the patch for a gem, and step 5 gives her legs. The trap of step 7 makes a snake
 * of her again, which is why its line is spoken from talkShe, the bubble at the snake's head, and
 * not from talkNv.
 */
const snake = disguise({
  animation: animal('snake', { mood: 'sad' }),
  at_1: person('woman', {
    ...half,
    skin: 'green',
    mood: 'happy',
    slots: { ...patch, ya: { look: 'fangs' }, she: { look: 'forkedTongue' } },
  }),
  at_2: person('woman', { ...half, skin: 'green', mood: 'joy', slots: patch }),
  at_3: person('woman', { ...half, mood: 'happy', slots: patch }),
  at_4: person('woman', { ...half, mood: 'happy', slots: { baoshi: { face: 'happy', iris: '#1f9be8' } } }),
  at_5: woman,
  at_7: animal('snake', { mood: 'dizzy' }),
});
/**
 * Stands at the door as nan1 and again outside as nan3, and the bubble talkNan names both, so he
 * can speak in either picture. His act at_10 belongs to the door opened too early, when he takes
 * her for a monster. In at_win2 he is scared because that line tells of his tail caught in the
 * door.
 */
const friend = person('man', {
  wears: 'scholar',
  color: 'white',
  hair: 'topknot',
  hairColor: 'black',
  mood: 'happy',
  acts: {
    animation3: { motion: 'attack', mood: 'angry' },
    at_10: { motion: 'attack', mood: 'angry' },
    at_win2: { motion: 'scared', mood: 'worried' },
  },
});
/**
 * Sleeps in the window called hole, beside the shelf with his elixir. He wakes for step 8, when
 * move8 is dropped on her, and the shout goes with the line that he speaks there through talkOld.
 */
const old = person('oldMan', { wears: 'scholar', mood: 'asleep', acts: { at_8: { motion: 'shout', mood: 'angry' } } });

/**
 * Names tie this to the level and its runs: a key in game is what boxes drags or shows, and a
 * step's id is what an entry there finishes. Things that replace one another share a place, such
 * as longClick3 and open3 at [-75, 205], or doubleClick5 and lit at [95, 205], so move them
 * together. Places inside move5 count from its own middle: the brush at [34, 62] comes out at [14,
 * -178], since move5 is at [-20, -240]. Her figure lies inside it too, and so goes wherever move5
 * is dragged or glides.
 */
export default story({
  id: 27380,
  name: '蛇妖变回人形',
  title: `把${HER}变成人再出门`,
  loses: { at: 1 },
  levelType: '变美',
  view: { at: [30, -280], width: 680 },
  sounds: { e1: { sound: 'fire' }, e2: { sound: 'splash' }, e3: { sound: 'sparkle' }, e4: { sound: 'door' } },
  bubbles: {
    talkNv: { at: [-5, 20], who: ['nv3', 'mouth'] },
    talkShe: { at: [-5, -190], who: 'snakeHead', voice: 'woman' },
    talkNan: { at: [300, 55], who: ['nan3', 'nan1'], tail: 'right' },
    talkOld: { at: [-265, 260], who: 'nan2', mood: 'angry' },
  },
  lines: {
    start: ['talkNan', `${HER}，走，打怪去，冷得我都想冬眠了`],
    start2: ['talkShe', '马上，我先变个人'],
    warn_move8: ['talkOld', '别摸，我睡着也听得见'],
    no_1: ['talkShe', '得现炼颗仙丹，我连手都没有'],
    no_2: ['talkNv', '我一笑就露毒牙，谁敢跟我走'],
    no_3: ['talkNv', '我往草里一站，他就找不着我'],
    no_4: ['talkNv', '少只眼睛，昨天掉马桶里了'],
    not_doubleClick4: ['talkNv', '马桶还没放进盆里，冲谁呀'],
    snakeStays: ['talkShe', '等我变成人再出门'],
    stays: ['talkNv', '等我变成人再出门'],
    win: ['talkNan', '走，打怪升级去'],
    win2: ['talkNan', '等等，我尾巴夹门里了'],
    win3: ['talkNv', '原来你也是呀'],
  },
  vain: {
    before_1: {
      longClick3: ['talkShe', '柜门粘住了，按久一点'],
      doubleClick4: ['talkShe', '水龙头要拧两下'],
      doubleClick5: 'no_1',
      move4: ['talkShe', '我的眼珠还在里面，搬去盆里冲冲'],
      move2: ['talkShe', '干刷呀，先挤点牙膏'],
      move21: ['talkShe', '牙膏得和牙刷凑一对'],
      doubleClick6: { move5: 'snakeStays' },
      nan1: { move5: 'snakeStays' },
      brought: ['talkShe', '这个变不出人来'],
    },
    before_4: { doubleClick5: ['talkNv', '镜子留到最后照'] },
    before_5: {
      guang: { brought: ['talkNv', '镜子开了，该照的是我'] },
      lit: ['talkNv', '镜子开了，该照的是我'],
      doubleClick6: { move5: 'stays' },
      nan1: { move5: 'stays' },
    },
    after_5: { brought: ['talkNv', '我都变好了，就差开门了'] },
    longClick3: ['talkNv', '柜门粘住了，按久一点'],
    doubleClick4: ['talkNv', '水龙头要拧两下'],
    doubleClick5: ['talkNv', 'AI镜子没开机，敲两下'],
    move4: ['talkNv', '我的眼珠还在里面，搬去盆里冲冲'],
    move2: ['talkNv', '干刷呀，先挤点牙膏'],
    before_2: { move21: ['talkNv', '牙膏得和牙刷凑一对'] },
    nan2: {
      move3: ['talkOld', '我就这么点皮，给身子长的抹'],
      move7: ['talkOld', '戒了，喝醉了谁守仙丹'],
    },
    brought: ['talkNv', '这个变不出人来'],
  },
  steps: [
    { id: 1, tips: `拖动柴火到门外的炼丹炉，随后|拖动仙丹给${HER}`, says: ['talkNv', '总算有点人样了，就是绿了点'] },
    { id: 2, tips: `拖动牙刷到牙膏，随后|拖动牙刷给${HER}`, says: ['talkNv', '三百年没刷，刷掉两颗毒牙'] },
    { id: 3, tips: `长按2s墙壁的柜子打开柜子，随后|拖动身体乳给${HER}`, says: ['talkNv', '我身子长，一瓶刚够抹一半'] },
    {
      id: 4,
      tips: `拖动马桶到洗手盆，随后|双击水龙头，随后|拖动宝石给${HER}`,
      says: ['talkNv', '宝石眼珠掉马桶了，冲冲还能用'],
    },
    { id: 5, tips: `双击启动AI镜子，随后|${toDrag(HER, 'AI镜子前')}`, says: ['talkNv', 'AI配了两条腿，先迈哪条来着'] },
    { id: 6, tips: '双击门打开门', says: ['talkNv', '我来了，走得慢，刚有腿'] },
    {
      id: 7,
      trap: true,
      errorTips: forbidden(toGive('酒坛', HER)),
      says: ['talkShe', '这是雄黄酒，我变不成人了'],
    },
    {
      id: 8,
      trap: true,
      errorTips: forbidden(toGive('老爷爷的仙丹', HER)),
      says: ['talkOld', '谁动我仙丹，我炼了八百年'],
    },
    {
      id: 10,
      trap: true,
      errorTips: `您已游戏失败，${HER}还没变成人就开门了`,
      says: ['talkNan', `妖怪，你把${HER}藏哪了`],
    },
  ],
  game: {
    cave: picture(backdrop('cave')),
    outside: window([170, COVERED.height], { wood: picture(backdrop('forest')) }, { at: [290, 0] }),
    hole: window(
      [140, 140],
      { dark: picture(backdrop('cave', 'night'), { scale: 0.3 }), nan2: figure(old, { at: [0, -230], scale: 0.55 }) },
      { at: [-305, 185] },
    ),
    ledge: picture('wallShelf', { stands: [-265, 112], size: 210 }),
    scene: group({
      shelf2: picture('wallShelf', { stands: [-265, -70], size: 200 }),
      move21: picture('toothpaste', { stands: [-225, -50], size: 96 }),
      move2: picture('icon:toothbrush', { at: [-315, -10], size: 90 }),
      move22: picture(
        'icon:toothbrush',
        { at: [-225, -5], size: 90, hidden },
        { pao: picture('bubbles', { at: [-30, 30], size: 60 }) },
      ),
      open3: picture(drawProp('cupboard', { open: 1 }), { at: [-75, 205], size: 170, hidden }),
      longClick3: picture('cupboard', { at: [-75, 205], size: 170 }),
      move3: picture('pumpBottle', { at: [-75, 195], size: 90, hidden }),
      pen: picture(drawProp('sink', { color: 'sky' }), { stands: [120, -235], size: 150 }),
      inPen: picture(drawProp('toilet', { color: 'pink' }), { at: [120, -95], size: 90, angle: 24, hidden }),
      water: picture('splash', { at: [120, -60], size: 130, hidden }),
      doubleClick4: picture('faucet', { at: [120, 5], size: 90 }),
      move44: picture('icon:gem-stone', { at: [120, -90], size: 76, hidden }),
      move4: picture(drawProp('toilet', { color: 'pink' }), { stands: [-165, -240], size: 115 }),
      guang: picture('rays', { at: [95, 205], size: 220, hidden }),
      doubleClick5: picture('mirror', { at: [95, 205], size: 130 }),
      lit: picture('mirror', { at: [95, 205], size: 130, hidden }),
      move7: picture(
        'wineJar',
        { stands: [-200, -480], size: 100 },
        { jiu: words('酒', { letters: 40, color: '#ffe08a', rim: '#8a2330' }, { at: [0, -8] }) },
      ),
      after_7: group(
        {
          jiu2: picture(drawProp('puddle', { color: 'gold' }), { at: [70, -18], size: 150 }),
          tan: picture('wineJar', { size: 90, angle: -80 }),
        },
        { at: [-200, -440], hidden },
      ),
      move1: picture('icon:wood', { stands: [-315, -460], size: 110 }),
      move8: picture('elixir', { stands: [-215, 132], size: 92 }),
      after_6: picture('door', { stands: [150, -325], size: [120, 420], hidden }),
      nan1: figure(friend, { at: [300, -330], scale: 0.62 }),
      fire: picture('fire', { stands: [290, -480], size: 120, hidden }),
      area1: picture(drawProp('cauldron', { on: false }), { stands: [290, -455], size: 150 }),
      move11: picture('elixir', { at: [290, -290], size: 86, hidden }),
      move5: area(
        [190, 400],
        { at: [-20, -240] },
        {
          shenv: figure(snake, { at: [0, -220], scale: 0.78 }),
          yashua: picture('icon:toothbrush', { at: [34, 62], size: 70, hidden }),
          mouth: area([110, 120], { at: [0, 90] }),
          snakeHead: area([150, 130], { at: [0, -70] }),
        },
      ),
      before_6: picture('door', { stands: [205, -400], size: [80, 420] }),
      doubleClick6: area([90, 420], { at: [205, -190] }),
    }),
    after_win2: group(
      {
        path: picture(backdrop('forest')),
        rock: picture(rock, { at: [-262, -185] }),
        tail: picture('snakeTail', { at: [-85, -285], size: 170 }),
        shut: picture('door', { stands: [-235, -345], size: [210, 420] }),
        nan3: figure(friend, { at: [20, -430], scale: 0.9 }),
        nv3: figure(woman, { at: [215, -430], scale: 0.9 }),
      },
      { hidden },
    ),
  },
});
