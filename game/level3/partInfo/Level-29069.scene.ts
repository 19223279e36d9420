// The imperial physician has come to see a consort by night, and hangs from
// her beam until the emperor has gone. He finds her pulse remarkable.

import { byItself, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried, openable, partInfoScene, touched } from './partInfo.scene.ts';

/**
 * The height on which the five things along the bottom stand.
 */
const FLOOR = -650;
/**
 * Places the plank alone. The physician's own position is written out separately, so moving the
 * beam means moving him and `mainNode` too.
 */
const BEAM = 305;
const hidden = true;

/**
 * For things held before the chest, a little to one side. They start hidden and wait for an act
 * that names them in `shows`; the slots with another anchor or offset are written out in full.
 */
const held = (icon: string, size = 110, dx = 60) => ({ icon, at: 'chest', size, dx, hidden }) as const;
/**
 * The number in `while_1` to `while_9` is the id of the step and of `given` in the level class,
 * and `shows` names the slot to reveal. The broom, for example, is `given(7)`, and `while_7` shows
 * `broom`. `while_10` belongs to the knife and shows nothing. He hangs by default, so the two acts
 * that take place on the floor, `at_lose` and `at_win2`, have to ask for `stand` themselves.
 */
const physician = person('official', {
  color: 'teal',
  pose: 'hang',
  mood: 'scared',
  slots: {
    web: { icon: 'spider-web', at: 'chest', size: 260, hidden },
    tape: { icon: 'draw:tape', at: 'handRight', size: 80, hidden },
    wine: held('draw:wineJar', 130),
    mouse: { icon: 'mouse', at: 'chest', size: 110, dy: 250, hidden },
    cake: held('moon-cake', 100),
    braid: { icon: 'draw:strands', color: 'black', at: 'chest', size: 200, dy: 60, hidden },
    broom: { icon: 'broom', at: 'chest', size: 260, dy: 280, hidden },
    bird: { icon: 'bird', at: 'head', size: 120, dy: -60, hidden },
    pill: held('pill', 90),
  },
  acts: {
    animation: { motion: 'dangle', mood: 'scared' },
    while_1: { motion: 'still', mood: 'smug', shows: ['web'] },
    while_2: { motion: 'still', mood: 'happy', shows: ['tape'] },
    while_3: { motion: 'dangle', mood: 'dizzy', shows: ['wine'] },
    while_4: { motion: 'still', mood: 'joy', shows: ['mouse'] },
    while_5: { motion: 'nod', mood: 'joy', shows: ['cake'] },
    while_6: { motion: 'still', mood: 'smug', shows: ['braid'] },
    while_7: { motion: 'still', mood: 'happy', shows: ['broom'] },
    while_8: { motion: 'dangle', mood: 'joy', shows: ['bird'] },
    while_9: { motion: 'still', mood: 'disgusted', shows: ['pill'] },
    while_10: { motion: 'dangle', mood: 'shocked' },
    at_lose: { pose: 'stand', motion: 'idle', mood: 'dizzy' },
    at_win2: { pose: 'stand', motion: 'idle', mood: 'happy' },
  },
});
/**
 * `shorn` is played by name from `#cut`, which returns to `animation` after 0.8 seconds. No act
 * mentions `tuft`: `#cut` reveals it through `change` and hides `hair` and `hat` along with it. At
 * the win he sneaks while the level moves him to x -640, far outside a view that is 750 wide.
 */
const emperor = person('emperor', {
  mood: 'sad',
  slots: { tuft: { hair: 'tuft', color: 'black', hidden } },
  acts: {
    animation: 'lookAround',
    shorn: { motion: 'scared', mood: 'shocked' },
    at_lose: { motion: 'point', mood: 'joy' },
    at_win: { motion: 'sneak', mood: 'sleepy' },
  },
});
/**
 * One `while` without a number, where the physician has a numbered one for each step. `at_win3`
 * goes with the line `win3`, which is hers.
 */
const consort = person('consort', {
  mood: 'worried',
  acts: {
    animation: 'idle',
    while: { motion: 'coverEyes', mood: 'worried' },
    at_win3: { motion: 'pray', mood: 'love' },
  },
});
/**
 * Worn by the mouse that is part of the picture, not by the one that is carried.
 */
const sits = component('NodeAnimation', { size: 6, seconds: 1.8 });

/**
 * The closed shutters to be touched and the open ones that replace them share this place, so the
 * window does not jump when it opens. The bird repeats the same point in its own entry and has to
 * be moved along with it.
 */
const SHUTTERS = { at: [-285, 150], size: 130 } as const;

/**
 * Steps 1 to 9 are the things that hold him; 10 is the mistake, which is why it has `errorTips`
 * and no `tips`. The bars in `tips` part the actions of a longer step: step 6 goes from medicine
 * box to knife to hair. The box names are the keys that the level class uses, and `openable` adds
 * its own for the medicine box. The physician has two bubbles, `talk1` for the beam and `floor`
 * for after his descent. Mouse, bird, knife and hair start hidden until the level brings them.
 */
export default partInfoScene({
  id: 29069,
  name: '太医快躲起来',
  title: '帮太医挂在梁上别掉',
  levelType: '动脑',
  view: { at: [0, 165], width: 750 },
  bubbles: {
    talk1: { at: [60, 250], who: 'mainSk' },
    talk2: { at: [-200, 35], who: 'nanSk' },
    floor: { at: [0, 40], who: 'mainSk' },
    talk3: { at: [215, 25], who: 'nvSk', tail: 'right' },
  },
  lines: {
    start: ['talk1', '刚来看娘娘，皇上就到了，得撑到他走', 3.5],
    lose: ['talk2', '太医，半夜在梁上给谁看病', 2],
    win: ['talk2', '爱妃早点睡，朕回去了'],
    win2: ['floor', '可算走了，差点挂到过年'],
    win3: ['talk3', '太医快看，臣妾心跳得厉害'],
    emperor: ['talk2', '爱妃，你家房梁怎么喘气'],
    consort: ['talk3', '别给我，给上面那个'],
  },
  vain: {
    nanSk: { brought: ['talk2', '先放着，朕听听房梁'], else: 'emperor' },
    nvSk: { knifeBox: ['talk3', '我这头是假发，一拽就断'], brought: 'consort' },
    before_6: { medicineBox: ['talk1', '箱里有把刀，离我袖子远点'] },
    knifeBox: ['talk1', '缺根绳子，谁头发又长又结实'],
    holeNode: ['talk3', '洞里有动静，按住别松手'],
  },
  steps: [
    {
      id: 1,
      tips: '拖动蜘蛛网给太医',
      says: ['talk1', '挂张网，我就是只大蜘蛛'],
      next: ['talk1', '真蜘蛛看了一眼，搬走了'],
    },
    { id: 2, tips: '拖动胶带给太医', says: ['talk1', '手粘住了，这回掉不下去'], next: ['talk1', '完了，鼻子痒'] },
    { id: 3, tips: '拖动酒坛给太医', says: ['talk1', '喝一口，胳膊不抖了'], next: ['talk1', '改成房梁抖了'] },
    {
      id: 4,
      tips: '长按墙洞，|拖动老鼠给太医',
      says: ['talk1', '老鼠兄弟，帮我托着点'],
      next: ['talk1', '它劝我少吃点'],
    },
    { id: 5, tips: '拖动月饼给太医', says: ['talk1', '吃饱了，才有劲挂着'], next: ['talk1', '嚼慢点，千万别掉渣'] },
    {
      id: 6,
      tips: '双击药箱，|拖动小刀给皇上，|拖动头发给太医',
      says: ['talk1', '皇上的头发，搓成绳真结实'],
      next: ['talk1', '还带着龙井味'],
    },
    { id: 7, tips: '拖动扫把给太医', says: ['talk1', '扫把顶着脚，歇一会儿'], next: ['talk1', '扫把先累了'] },
    {
      id: 8,
      tips: '双击窗户，|拖动小鸟给太医',
      says: ['talk1', '小鸟，拽着我往上飞'],
      next: ['talk1', '它说它也恐高'],
    },
    {
      id: 9,
      tips: '拖动泻药给太医',
      says: ['talk1', '谁给的泻药，得夹紧了'],
      next: ['talk1', '肚子响了，皇上以为打雷'],
    },
    { id: 10, says: ['talk1', '别割袖子，我就靠它挂着'], errorTips: '您已游戏失败，不能拖动小刀给太医' },
  ],
  game: {
    palace: picture(backdrop('palace', 'night')),
    window2: picture(drawProp('shutters', { open: 1 }), { ...SHUTTERS, tint: '#7a83d0', hidden }),
    beam: picture('plank', { at: [0, BEAM], size: [780, 56] }),
    mainSk: figure(physician, { at: [0, 30], scale: 0.52 }),
    mainNode: area([210, 330], { at: [0, 165] }),
    hole: picture('icon:hole', { at: [310, -60], size: 90 }),
    mouseSk: picture('icon:mouse', { at: [308, -50], size: 90, hidden, has: [sits] }),
    nanSk: figure(emperor, { at: [-200, -425], scale: 0.86 }),
    crown: picture(byItself({ look: 'emperorHat' }), { stands: [-300, -440], size: 90, hidden }),
    headNode: area([200, 190], { at: [-200, -40] }),
    nvSk: figure(consort, { at: [200, -425], scale: 0.84 }),
    after_lose: group({ stars: picture('exclamation', { at: [-100, 20], size: 80 }) }, { hidden }),
  },
  boxes: {
    windowBox: touched('shutters', SHUTTERS),
    birdBox: carried('icon:bird', { at: [-285, 150], size: 95, hidden }),
    holeNode: touched([110, 120], { at: [310, -55] }),
    mouseBox: carried('icon:mouse', { at: [308, -50], size: 95, hidden }),
    cobwebBox: carried('icon:spider-web', { at: [290, 190], size: 110 }),
    ...openable('medicine', 'icon:toolbox', { stands: [0, -480], size: 120 }),
    knifeBox: carried('icon:kitchen-knife', { at: [0, -370], size: 100, hidden }),
    hairBox: carried(drawProp('wig', { color: 'black' }), { at: [-200, -395], size: 90, hidden }),
    tapeBox: carried('tape', { stands: [-310, FLOOR], size: 95 }),
    liquorBox: carried('wineJar', { stands: [-185, FLOOR], size: 95 }),
    foodBox: carried('icon:moon-cake', { stands: [-60, FLOOR], size: 95 }),
    broomBox: carried('icon:broom', { stands: [75, FLOOR], size: 110 }),
    laxativeBox: carried('icon:pill', { stands: [200, FLOOR], size: 90 }),
  },
});
