// He thinks that his wife cooks. She has a cook for that, who has to be gone when he comes home, and
// flour makes everything look like her own work. He has known it for years and has a wish for tomorrow.

import { dot, line, oval, rect, scatter, shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { DOOR, door, doorScene } from './doorCheck.scene.ts';

/**
 * The name doubles as the option name in slots, pictures and groups. In this scene it marks what
 * waits for a step, for the door or for the win3 line.
 */
const hidden = true;
/**
 * This is what the player drags from the tray. Shapes are painted in the order they are joined, so
 * the stalk and grains have to follow the white oval or it would cover them. The frame leaves
 * equal margins round the bag: 18 at each side, as 4 - -14 and 114 - 96, and 6 above and below. A
 * shape moved beyond it needs a larger frame.
 */
const flour = drawing(
  () =>
    shape('14,24 86,24 96,112 4,112', '#5f9bd6') +
    shape('10,0 90,0 82,26 18,26', '#3f78b5') +
    oval(50, 72, 30, 34, '#ffffff') +
    rect(14, 20, 72, 8, '#c0503a', 4) +
    line('50,98 50,50', '#d99a2b', 5) +
    scatter('40,56 60,56 40,70 60,70 40,84 60,84', ([x, y]) => oval(x, y, 9, 6, '#e8b04a')) +
    oval(50, 44, 6, 9, '#e8b04a'),
  () => ({ x: -14, y: -6, width: 128, height: 124 }),
);
/** The spots that flour leaves. */
const dusted = drawing(
  () =>
    scatter('50,50,34,24 24,40,18,14 78,42,18,14 36,72,16,11 70,70,18,12', ([x, y, wide, high]) =>
      oval(x, y, wide, high, '#ffffff'),
    ) +
    dot(8, 64, 5, '#ffffff') +
    dot(94, 62, 5, '#ffffff') +
    dot(52, 16, 5, '#ffffff'),
  () => ({ x: 3, y: 10, width: 97, height: 75 }),
);
/** The box shows by its picture who sits in it. */
const hatBox = drawing(
  () =>
    rect(0, 0, 130, 100, '#d9a066', 4) +
    rect(0, 0, 130, 14, '#e8b880', 4) +
    rect(53, 0, 24, 20, '#f6dcae') +
    scatter('46,50,16,14 65,42,18,16 84,50,16,14', ([x, y, wide, high]) => oval(x, y, wide, high, '#ffffff')) +
    rect(44, 54, 42, 30, '#ffffff', 4) +
    rect(44, 72, 42, 5, '#c0503a'),
  () => ({ x: 0, y: 0, width: 130, height: 100 }),
);

/**
 * His tall hat is two slots. It goes at step 10, when the fridge covers him, and returns at win3,
 * when the fridge stands open and he bows. Step 12 leaves the hat alone, so under the cardboard
 * box he still wears it, and the lose_12 line compares it with the one printed there.
 */
const cook = person('man', {
  wears: 'chef',
  mood: 'scared',
  slots: { before_10: { look: 'chefHat' }, after_win3: { look: 'chefHat', hidden } },
  acts: {
    at_10: { motion: 'still', mood: 'cold' },
    at_12: { motion: 'still', mood: 'worried' },
    at_win3: { motion: 'bow', mood: 'happy' },
    at_lose: { motion: 'still', mood: 'shy' },
  },
});
/**
 * Her acts follow the talk line by line: she waves at the door step, is proud while her husband
 * praises the food, and is shocked at win2 when he speaks to the fridge. At lose2 she cries while
 * he walks off.
 */
const lady = person('woman', {
  hair: 'bob',
  color: 'purple',
  mood: 'worried',
  acts: {
    at_11: { motion: 'wave', mood: 'happy' },
    at_win: { motion: 'handsOnHips', mood: 'smug' },
    at_win2: { motion: 'still', mood: 'shocked' },
    at_lose: { motion: 'still', mood: 'shy' },
    at_lose2: { motion: 'cry', mood: 'cry' },
  },
});
/**
 * At win2 he is turned to the left because the fridge he talks to stands at x -215 and he at 235.
 * The walk in at_lose2 belongs with the scene's `goes` entry, which moves him to x 640; the view
 * ends at -20 + 375 = 355, so he leaves the picture.
 */
const husband = person('clerk', {
  mood: 'hungry',
  acts: {
    at_come: { motion: 'walk', mood: 'hungry' },
    at_win: { motion: 'happy', mood: 'joy' },
    at_win2: { motion: 'point', mood: 'smug', view: 'left' },
    at_lose: { motion: 'crossArms', mood: 'angry' },
    at_lose2: { motion: 'walk', mood: 'hungry', view: 'side' },
  },
});

/**
 * The closed fridge and the open one both stand here, so the change at win3 looks like a door
 * opening and not like a jump. Its x is also the cook's, and has to stay so for the fridge to hide
 * him.
 */
const FRIDGE = { stands: [-215, -415], size: 240 } as const;

/**
 * Steps 9 and 12 exclude each other. Flour on the cardboard box ends step 12 and the box, and
 * brings out the fridge that step 10 needs; dragging the bare box to the cook ends 9 and 10
 * instead, which loses the game. A winning round is therefore 11 of the 12 steps, and its tray
 * needs 10 bags: one each for 1 to 9 and one for the door. Steps 4 and 7 use `gets` to lay spots
 * on an object that stays, where others replace it through `now`. The nested `vain` entries choose
 * the cook's words by how far the box has come.
 */
export default doorScene({
  id: 28856,
  name: '两个男人一扇门',
  title: '撒完面粉再开门',
  levelType: '搞笑',
  view: { at: [-20, -90], width: 750 },
  bubbles: {
    talk1: { at: [20, 8], who: 'mainSk' },
    talk2: { at: [235, 60], who: 'guest', tail: 'right' },
    talk3: { at: [-215, 60], who: 'dachu' },
  },
  lines: {
    start: ['talk1', '老公回来了，他以为饭都是我做的'],
    start2: ['talk1', '大厨你快藏好，面粉撒一撒就像我做的'],
    not_11: ['talk1', '先别开，还有东西不像我做的'],
    no_10: ['talk1', '先别开，大厨还没藏好'],
    win: ['talk2', '老婆又亲手做饭，真香'],
    win2: ['talk2', '冰箱师傅，明天少放点盐'],
    win3: ['talk3', '好的先生'],
    lose: ['talk2', '这饭没糊，肯定不是你做的'],
    lose_10: ['talk2', '老婆，戴高帽的这位是谁'],
    lose_12: ['talk2', '箱子上的厨师帽，跟他头上那顶一样'],
    lose2: ['talk1', '别走呀，那碗谁洗'],
    warn_xiangzi: ['talk3', '这箱印着我的帽子，藏了也白藏'],
  },
  vain: {
    before_9: {
      before_12: {
        dachu: { brought: ['talk3', '我身上的面粉够多了，给我找个地方躲'], else: ['talk3', '快，给我找个地方躲'] },
      },
      after_12: { dachu: ['talk3', '箱子上那顶帽子，面粉盖不住'] },
    },
    after_9: { before_10: { dachu: ['talk3', '我腿软走不动，把冰箱推过来'] } },
    mainSk: { brought: ['talk1', '别冲着我，撒那些不像我做的'] },
  },
  tray: { what: flour, count: 10, size: 84 },
  room: {
    chufang: picture(backdrop('room'), { tint: '#e8f6ea' }),
    men: door(),
    jia: picture('wallShelf', { at: [-70, 170], size: 340 }),
  },
  scene: {
    after_win3: picture(drawProp('fridge', { open: 1, inside: [] }), { ...FRIDGE, hidden }),
    dachu: figure(cook, { at: [-215, -420], scale: 0.84 }),
    after_12: picture(hatBox, { at: [-215, -290], size: 250, hidden }),
    after_10: group({ before_win3: picture('fridge', FRIDGE) }, { hidden }),
    mainSk: figure(lady, { at: [20, -420], scale: 0.84 }),
    guest: figure(husband, { at: [235, -420], scale: 0.86, hidden }),
  },
  things: {
    xiangzi: { what: hatBox, at: [150, -395], size: 110 },
    bingxiang: { what: 'fridge', at: [150, -370], size: 170, behind: 9 },
  },
  goes: { lose2: { guest: [640, -420] } },
  steps: [
    {
      id: 1,
      tips: '拖动面粉到外卖盒',
      says: '外卖撒点面，就是我现包的',
      on: [-190, 185],
      size: 90,
      was: 'icon:takeout-box',
      now: 'dumplings',
    },
    {
      id: 2,
      tips: '拖动面粉到锅',
      says: '这锅我只当镜子用过',
      on: [-75, 185],
      size: 90,
      was: 'pan',
      now: 'icon:cooking',
    },
    {
      id: 3,
      tips: '拖动面粉到菜谱',
      says: '菜谱翻开，假装我认识它',
      on: [40, 185],
      size: 90,
      was: 'icon:closed-book',
      now: 'icon:open-book',
    },
    {
      id: 4,
      tips: '拖动面粉到围裙',
      says: '围裙总算脏了，之前新得我心虚',
      at: [155, 290],
      size: 130,
      was: 'apron',
      gets: dusted,
    },
    {
      id: 5,
      tips: '拖动面粉到厨师帽',
      says: '厨师帽裹上面，就是大馒头',
      on: [-100, -455],
      size: 100,
      was: 'chefHat',
      now: 'steamedBun',
    },
    {
      id: 6,
      tips: '拖动面粉到大脚印',
      says: '四十五码的，老公还买过这么大的拖鞋',
      on: [310, -455],
      size: 100,
      was: 'icon:footprints',
    },
    {
      id: 7,
      tips: '拖动面粉到奖状',
      says: '厨神奖状，名字糊上就是我',
      at: [-290, 300],
      size: 110,
      was: 'certificate',
      gets: dusted,
    },
    {
      id: 8,
      tips: '拖动面粉到灭火器',
      says: '灭火器裹上面，炸根大香肠',
      on: [-325, -455],
      size: 110,
      was: 'icon:fire-extinguisher',
      now: 'sausage',
    },
    {
      id: 9,
      tips: '拖动面粉到纸箱',
      says: '厨师帽盖住了，刷白就是冰箱',
      area: [130, 130, { at: [150, -395] }],
      ends: [12, 'xiangzi'],
    },
    {
      id: 10,
      tips: '拖动冰箱给大厨',
      says: ['talk3', '我是冰箱，有点冷'],
      area: [130, 250, { at: [-215, -190] }],
      takes: 'bingxiang',
    },
    {
      id: 12,
      says: ['talk3', '箱子上印着厨师帽，他不会看见吧'],
      area: [130, 250, { at: [-215, -190] }],
      takes: 'xiangzi',
      trap: '您已游戏失败，不能拖动印着厨师帽的纸箱给大厨',
      ends: [9, 10],
    },
    { id: 11, tips: '最后拖动面粉到门', says: '来了来了，饭刚出锅', area: DOOR },
  ],
});
