// A man locked in a room makes a dummy and digs a tunnel whenever his captor looks away.
// The captor has found out that he likes company, and goes on talking to the dummy.

import { drawProp, moving, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  button,
  component,
  cover,
  figure,
  group,
  headOf,
  picture,
  window,
} from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, touched } from './partInfo.scene.ts';

/**
 * What he can pick up stands on this line, and the button is placed from it. As y grows upwards,
 * it is far below the middle.
 */
const FLOOR = -650;
/**
 * Used by bed(), so the bed stands at the same spot in the game and on the last page. What lies on
 * it has places of its own and would not move along.
 */
const BED = [-185, -295] as const;
/**
 * The middle of the barred window; its opening, the bars, the eyes and the captor's bubble follow
 * it. Bars of 450 by 320 cover an opening of 430 by 300 with 10 to spare on each side.
 */
const GATE = [-130, 165] as const;
/**
 * Poster, small hole and touch area share this point, so the poster of 150 hides the whole hole of
 * 90 behind it.
 */
const POSTER = [255, 90] as const;
/** On the floor below its wall. */
const FALLEN = { at: [POSTER[0], -445], size: 110, angle: 78 } as const;
/**
 * Ten lower than the poster, at 80, and nearly twice as wide as the first hole. The last page
 * shows it again, so both have to agree.
 */
const TUNNEL = { at: [POSTER[0], POSTER[1] - 10], size: 170 } as const;
/**
 * Shared with the last page. The handle, the drops and the hair have their own numbers and must be
 * moved by hand if this changes.
 */
const SINK = { stands: [300, -330], size: 130 } as const;
/**
 * Carried by the eyes at the window.
 */
const glances = component('NodeAnimation', { size: 8, seconds: 0.9 });
/**
 * Shorthand for things that turn up in the course of the game, such as hole, hair and dummy head.
 */
const hidden = true;

/**
 * The same man sits in the cage on the first page and stands in the game. Spoon and book start
 * hidden, and an act brings them out through `shows`: `hides` puts the book in his hand, while_7
 * the spoon. The numbers are step ids, so 7 is digging, 8 the rubbish bag, 10 the hammer and 11
 * leaving too early. Renumbering the steps means renaming these acts and the slot after_8.
 */
const prisoner = person('man', {
  mood: 'worried',
  slots: {
    spoon: { icon: 'spoon', at: 'handRight', size: 120, hidden },
    after_8: { icon: 'draw:rubbishBag', at: 'handLeft', size: 150, hidden },
    book: { icon: 'open-book', at: 'handRight', size: 120, hidden },
  },
  acts: {
    animation: { motion: 'lookAround', mood: 'worried' },
    hides: { motion: 'still', mood: 'shy', shows: ['book'] },
    while: { motion: 'happy', mood: 'joy' },
    while_7: { motion: 'wipe', mood: 'joy', shows: ['spoon'] },
    while_8: { motion: 'carry', mood: 'happy' },
    while_11: { motion: 'scared', mood: 'shocked' },
    while_10: { motion: 'coverEars', mood: 'shocked' },
    at_lose: { motion: 'scared', mood: 'scared' },
  },
});
/**
 * Seen through the window, where his group stands 330 below its middle, with his feet well under
 * the lower edge at -150. The figures on the pages are drawn separately, each with a mood of its
 * own.
 */
const captor = person('thief', {
  mood: 'neutral',
  acts: {
    animation: 'walk',
    looks: { motion: 'lookAround', mood: 'angry' },
    at_lose: { motion: 'point', mood: 'angry' },
  },
});
/**
 * The options come after `single` and could override it. Both calls leave out the quilt, because
 * it is a picture of its own that belongs to step 5.
 */
const bed = (options: NonNullable<Parameters<typeof drawProp>[1]>) =>
  picture(drawProp('bed', { single: 1, ...options }), { stands: BED, size: 350 });
/** Of newspaper, until a wig makes a man of it. */
const PAPER = { skin: '#f3ead3', mood: 'asleep' } as const;
/**
 * Used for what is carried, for what lies in the bed after step 4 and for the dummy on the last
 * page, so that it is the same head throughout.
 */
const head = headOf(person('man', PAPER));
/**
 * Before the wig: `hair` stands after the spread, so the rest is the same as for the other head.
 */
const bald = headOf(person('man', { ...PAPER, hair: 'none' }));

/**
 * The order of the work lies in `after`: hair needs the paper, the quilt needs pillow and head,
 * the spoon needs the poster gone, and step 9 needs the eight before it. Steps 10 and 11 are
 * mistakes and have no tips. In `vain`, a plain string such as 'hammer' names an entry of `lines`,
 * while a pair is a line itself. The dummy and the quilt on page win2 repeat the numbers of
 * after_4 and after_5, so that the bed looks as he left it; change them together.
 */
export default partInfoScene({
  id: 29040,
  name: '他一转头就动手',
  title: '趁坏人不在，准备逃走',
  loses: { at: 1, back: 'mistake', unmarked: true },
  levelType: '动脑',
  view: { at: [0, -60], width: 750 },
  bubbles: {
    talk1: { at: [95, -55], who: ['caught', 'mainSk'], tail: 'right' },
    talk2: { at: [GATE[0] + 30, 240], who: 'man' },
    talk3: { at: [-120, 110], who: 'free' },
    talk4: { at: [190, 110], who: 'friend', tail: 'right' },
  },
  lines: {
    start: ['talk1', '救命呀', 1.5],
    start2: ['talk1', '没人理我，做好八件事就逃', 2],
    lose: ['talk2', '你在干嘛呢', 1.5],
    hello: ['talk2', '我就看看，你别动'],
    hello2: ['talk2', '看书呢，挺好学'],
    hammer: ['talk1', '锤子太响，他会听见的'],
    carried: ['talk1', '别往洞里塞，我抱着走'],
    no_4: ['talk1', '先别盖，床上还差个头'],
    win: ['talk3', '自由了，快跑'],
    win2: ['talk4', '睡一天了，起来陪我说说话吧'],
  },
  vain: {
    before_2: { handleBox: ['talk1', '水池老堵，不知道吃了我啥'] },
    mainNode: {
      hammerBox: 'hammer',
      spoonBox: ['talk1', '没饭吃，勺子留着挖墙'],
      brought: ['talk1', '别给我，床上得躺个我'],
      else: ['talk1', '小点声，他耳朵灵着呢'],
    },
    bars: { hammerBox: 'hammer' },
    paperBall: ['talk1', '太秃了，一看就不是我'],
    posterNode: { spoonBox: ['talk1', '别戳海报，后面才是墙'], hammerBox: 'hammer' },
    hole1: { garbageBagBox: 'carried' },
    hole2: { garbageBagBox: 'carried', hammerBox: 'hammer' },
  },
  steps: [
    {
      id: 1,
      tips: '拖动报纸到床边',
      says: ['talk1', '报纸揉一揉，就是我的头'],
      next: ['talk1', '有点秃，我掉的头发都去哪了'],
    },
    { id: 2, after: 1, tips: '下滑水龙头，|拖动头发到纸团', says: ['talk1', '水池里堵的头发，终于用上了'] },
    { id: 3, tips: '下滑枕头', says: ['talk1', '枕头躺下，比我还像我'] },
    { id: 4, tips: '拖动假人头到床上', says: ['talk1', '睡得真香，我都不忍心叫'] },
    { id: 5, after: [3, 4], tips: '拖动被子到床上', says: ['talk1', '盖好，别让我着凉'] },
    { id: 6, tips: '长按海报', says: ['talk1', '海报后面，挖了三年的小坑'] },
    { id: 7, after: 6, tips: '拖动勺子到小坑', says: ['talk1', '一勺一勺来，就当吃布丁'] },
    { id: 8, tips: '拖动垃圾袋给男人', says: ['talk1', '抱着垃圾袋，出去没人多看我'] },
    { id: 9, after: [1, 2, 3, 4, 5, 6, 7, 8], tips: '点击逃走' },
    { id: 10, says: ['talk1', '完了，整栋楼都醒了'], errorTips: '您已游戏失败，不能拖动锤子到小坑' },
    { id: 11, says: ['talk1', '坏了，还没准备好'] },
  ],
  pages: {
    start: {
      cell: picture(backdrop('room', 'night')),
      caught: figure(prisoner, { at: [120, -480], scale: 0.95 }),
      cage: picture('bars', { at: [120, -230], size: [360, 620] }),
      lock: picture('icon:locked', { at: [-50, -250], size: 110 }),
      jailer: figure(person('thief', { mood: 'evil', acts: { animation: 'laugh' } }), {
        at: [-210, -480],
        scale: 0.95,
      }),
    },
    win: {
      park: picture(backdrop('park', 'night')),
      exit: picture('icon:hole', { at: [-150, -400], size: 240 }),
      free: figure(
        person('man', {
          mood: 'joy',
          slots: { bag: { icon: 'draw:rubbishBag', at: 'handLeft', size: 150 } },
          acts: { animation: 'run' },
        }),
        { at: [-60, -400], scale: 0.95 },
      ),
    },
    win2: {
      left: picture(backdrop('room', 'night')),
      outside: window([430, 300], { dark: cover({ opacity: 190 }) }, { at: GATE }),
      grating: picture('bars', { at: GATE, size: [450, 320] }),
      tunnel: picture('icon:hole', TUNNEL),
      basin: picture('sink', SINK),
      poster: picture('poster', FALLEN),
      asleep: bed({ quilt: false }),
      dummy: picture(head, { at: [-275, -125], size: 115 }),
      cover: picture('quilt', { at: [-160, -220], size: [300, 150] }),
      friend: figure(person('thief', { mood: 'sad', acts: { animation: { motion: 'idle', mood: 'sad' } } }), {
        at: [150, -400],
        scale: 0.9,
      }),
    },
  },
  game: {
    room: picture(backdrop('room', 'night')),
    corridor: window(
      [430, 300],
      {
        dark: cover({ opacity: 190 }),
        manWalks: group({ man: figure(captor, { scale: 0.82 }) }, { at: [0, -330] }),
      },
      { at: GATE },
    ),
    bars: picture('bars', { at: GATE, size: [450, 320] }),
    eyes: picture('icon:eyes', { at: [GATE[0] - 165, GATE[1] + 100], size: 90, hidden, has: [glances] }),
    poster1: picture('poster', { at: POSTER, size: 150 }),
    hole1: picture('icon:hole', { at: POSTER, size: 90, hidden }),
    hole2: picture('icon:hole', { ...TUNNEL, hidden }),
    hammerSk: figure(moving({ hammer: 'icon:hammer' }, { animation: 'strike' }), {
      at: [POSTER[0], POSTER[1] - 40],
      hidden,
    }),
    sink: picture('sink', SINK),
    water: picture('drops', { at: [300, -205], size: 60, hidden }),
    bedBare: bed({ quilt: false }),
    after_6: picture('poster', { ...FALLEN, hidden }),
    after_3: picture('pillow', { at: [-160, -190], size: 200, hidden }),
    after_4: picture(head, { at: [-275, -125], size: 115, hidden }),
    after_5: picture('quilt', { at: [-160, -220], size: [300, 150], hidden }),
    paperNode: area([330, 330], { at: [-180, -235] }),
    headNode: area([350, 230], { at: [-185, -170] }),
    mainSk: figure(prisoner, { at: [120, -480], scale: 0.78 }),
    mainNode: area([200, 400], { at: [120, -280] }),
  },
  boxes: {
    posterNode: touched([160, 200], { at: POSTER }),
    checkWinBox: button('逃走', [170, 84], { at: [285, FLOOR + 45] }, { parts: { click: area([0, 0]) } }),
    handleBox: touched([130, 130], { at: [300, -240] }),
    hairBox: carried(drawProp('wig', { color: 'black' }), { at: [300, -200], size: 100, hidden }),
    pillowBox: touched('pillow', { at: [-145, -105], size: 140 }),
    paperBall: picture(bald, { at: [-75, -390], size: 100, hidden }),
    headBox: carried(head, { at: [-75, -385], size: 115, hidden }),
    paperBox: carried('icon:newspaper', { stands: [-310, FLOOR], size: 100 }),
    quiltBox: carried('quilt', { stands: [-165, FLOOR], size: 140 }),
    spoonBox: carried('icon:spoon', { stands: [-40, FLOOR], size: 95 }),
    garbageBagBox: carried('rubbishBag', { stands: [50, FLOOR], size: 95 }),
    hammerBox: carried('icon:hammer', { stands: [142, FLOOR], size: 95 }),
  },
});
