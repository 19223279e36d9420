// A burglar packs in an empty house, and a girl keeps dropping in. Nobody outside has
// noticed her all evening. It is her house, and her portrait. Each thing sends the girl out,
// and she notices that nobody sees her. The oranges on the altar tell her why too early.

import { animal, drawProp, person } from '../../../art/index.ts';
import { backdrop, cover, figure, onShelf, picture, window } from '../../../workshop/kit/index.ts';
import { ghostFrom, propBoxScene, scratched } from './propBox.scene.ts';

/**
 * Shorthand for what a later moment brings out, such as the chair of step 11 or the dark of step
 * 7.
 */
const hidden = true;
/**
 * For things the girl takes into her right hand, as the `has` of a step. It doesn't hide them,
 * since a step hands them over at the moment they should be seen. The burglar's sack is written
 * out by itself because it hangs on the left.
 */
const held = (icon: string, size = 120) => ({ icon, at: 'handRight', size }) as const;
/**
 * Where the girl stands, and the x of the chair in while_11, which has to be right under her when
 * step 11 makes her sit. The chair's own height of -445 is written out, 5 below hers, so a change
 * of her y has to be made there as well.
 */
const HER = [200, -440] as const;
/** Clear of what stands on the altar. */
const FRAMES = 5;

/**
 * The portrait in the second frame wears the same hoodie, ponytail and smile, and the ending rests
 * on that likeness. It has a recipe of its own, so change both or neither. leaves_1 is there for
 * the dog of step 1: she runs off scared. She gets into the game through ghostFrom, which is told
 * the moment win2, when she says who is in the picture.
 */
const girl = person('woman', {
  wears: 'hoodie',
  hair: 'ponytail',
  mood: 'happy',
  acts: {
    leaves_1: { motion: 'run', mood: 'scared' },
    at_lose: { motion: 'scared', mood: 'scared' },
  },
});
/** In the frame that seems empty at first. */
const portrait = () =>
  window(
    [76, 88],
    {
      she: figure(person('woman', { wears: 'hoodie', hair: 'ponytail', mood: 'happy' }), { at: [0, -196], scale: 0.5 }),
    },
    { at: [45, FRAMES], hidden },
  );
/**
 * The sack has no `hidden`, so he carries it from the start and through the loss. The three acts
 * of the win each have to hide it themselves: one that forgot would put it back in his hand. By
 * the last of them he says that all is back in its place. His shock at start2 answers the girl's
 * first words, and the worry at start3 goes with his warning about the oranges.
 */
const burglar = person('thief', {
  mood: 'smug',
  slots: { sack: { icon: 'draw:sack', at: 'handLeft', size: 150 } },
  acts: {
    at_start2: { motion: 'still', mood: 'shocked' },
    at_start3: { motion: 'still', mood: 'worried' },
    at_lose: { motion: 'scared', mood: 'scared' },
    at_win: { motion: 'think', mood: 'worried', hides: ['sack'] },
    at_win2: { motion: 'scared', mood: 'shocked', hides: ['sack'] },
    at_win3: { motion: 'pray', mood: 'cry', hides: ['sack'] },
  },
});
/**
 * He hangs in the first frame, so he keeps still until win2, when he waves as the girl speaks. His
 * figure has the same offset and scale as the one in her portrait, which makes the two pictures
 * match. In the game he is deadSk, and things dropped on him get the burglar's uneasy answer.
 */
const grandpa = person('oldMan', { acts: { animation: 'still', at_win2: { motion: 'wave', mood: 'joy' } } });

/**
 * Ids 1 to 9 and 11 are the ten visits. Step 10 is marked extra: it lights the incense and has no
 * words, act or `back`, as the girl doesn't leave for it. Step 12 is the trap. The bone and the
 * chocolate can't be had before tong and cao are opened. Pushing cao moves the plant from x 95 to
 * 20, and the area of step 2, 190 wide around 60, reaches from -35 to 155, so the stone finds the
 * pot either way. 'movingOut' in `vain` is the key of a line, not words to say.
 */
export default propBoxScene({
  id: 29946,
  component: 'VisitorLevelBase',
  name: '她怎么又回来了',
  title: '把女孩支走十次',
  levelType: '搞笑',
  counts: true,
  view: { at: [0, -90], width: 720 },
  sounds: { once_lose: { sound: 'danger' }, once_lose2: { sound: 'scratch' } },
  bubbles: {
    talk1: { at: [200, 5], who: ['after_win2', 'mainRole'], tail: 'right' },
    talk2: { at: [-215, 5], who: 'badSk' },
  },
  lines: {
    movingOut: ['talk2', '嘘，我在搬家，快把她支走'],
    start: ['talk2', '这屋空了三年，今晚我来搬'],
    start2: ['talk1', '叔叔，你是来看房的吗'],
    start3: ['talk2', '供果可不能动，动了要闹鬼'],
    lose: ['talk1', '供果真甜，咦，供的是我呀'],
    lose2: ['', '灯灭了，小偷喊了妈'],
    win: ['talk2', '这照片上的人，好眼熟'],
    win2: ['talk1', '能不眼熟吗，你看了一晚上'],
    win3: ['talk2', '东西都放回去了，地也拖了'],
    wish_4: ['talk2', '她这脾气，谁骂她她准冲出去'],
    wish_7: ['talk2', '这屋三年没人，电费谁交的'],
    wish_1: ['talk2', '她天不怕地不怕，就怕狗'],
    wish_2: ['talk2', '她爱管闲事，哪儿响去哪儿'],
    wish_3: ['talk2', '她嘴馋，又嫌嘴里不干净'],
    wish_5: ['talk2', '那只小猪，她看得比命重'],
    wish_6: ['talk2', '她一追剧，就喊她爷爷'],
    wish_8: ['talk2', '她说有个愿望，没人听得见'],
    wish_9: ['talk2', '她嫌收的花，年年一个样'],
    wish_11: ['talk2', '她站一晚上了，脚咋不沾灰'],
  },
  vain: {
    badSk: {
      yizi: ['talk2', '我哪有空坐，她倒站了一晚上'],
      chuizi: ['talk2', '别给我，砸点她心疼的'],
      huoji: ['talk2', '我不抽烟，供桌上倒是缺火'],
      brought: ['talk2', '别给我，快把她支走'],
      else: 'movingOut',
    },
    mainRole: {
      shitou: ['talk1', '石头给我干嘛，花盆里倒缺'],
      chuizi: ['talk1', '叔叔，别碰我的小猪就行'],
      huoji: ['talk1', '我不怕黑，爷爷那边点一根'],
      brought: ['talk1', '叔叔，这个是给我的吗'],
      else: ['talk1', '叔叔，你看得见我呀'],
    },
    brought: 'movingOut',
    deadSk: { else: ['talk2', '这位一直盯着我，怪不自在的'] },
  },
  openers: {
    tong: {
      by: 'up',
      was: 'bin',
      now: [drawProp('bin', { open: 1 }), 123],
      stands: [-95, -455],
      size: 120,
      front: true,
    },
    cao: { by: 'left', was: 'plant', stands: [95, -250], size: 100, says: '这花盆后面，藏了好吃的' },
  },
  things: {
    gutou: { what: 'icon:bone', at: [-95, -330], size: 90, behind: 'tong' },
    qiaokeli: { what: 'icon:chocolate-bar', at: [95, -215], size: 90, behind: 'cao' },
    juzi: { what: 'icon:tangerine', at: [30, -95], size: 80 },
  },
  steps: [
    {
      id: 1,
      tips: '上滑打开垃圾桶，|拖动骨头给女孩',
      takes: 'gutou',
      says: '哪来的狗，别追我',
      acts: ['scared', 'scared'],
      has: held('bone', 90),
      back: '狗闻了闻我，吓跑了',
    },
    {
      id: 2,
      tips: '拖动石头到花盆',
      takes: 'shitou',
      area: [190, 170, { at: [60, -180] }],
      says: '花盆里有东西在动，我去喊人',
      acts: 'shocked',
      back: '喊了半天，没一个人理我',
    },
    {
      id: 3,
      tips: '左滑花盆，|拖动巧克力给女孩',
      takes: 'qiaokeli',
      says: '等下，这不是巧克力吧，我去漱口',
      acts: ['disgusted', 'eat'],
      has: held('chocolate-bar', 80),
      back: '奇怪，镜子里没有我',
    },
    {
      id: 4,
      tips: '左滑窗户',
      by: 'sideways',
      at: [-20, 235],
      size: 170,
      was: drawProp('window', { night: 1 }),
      now: drawProp('window', { night: 1, open: 1 }),
      says: '谁在楼下骂我，我去骂回来',
      acts: ['angry', 'shout'],
      back: '他骂的是猫，根本没看见我',
    },
    {
      id: 5,
      resets: true,
      tips: '拖动锤子到存钱罐',
      takes: 'chuizi',
      works: 'hit',
      on: [-140, -160],
      size: 80,
      was: 'piggyBank',
      now: ['shards', 70],
      says: '我攒了十年的猪，我去买胶水',
      acts: ['cry', 'cry'],
      back: '老板不收我的钱，说是冥币',
    },
    {
      id: 6,
      tips: '双击电视',
      by: 'double',
      at: [-250, 170],
      size: 150,
      was: 'television',
      now: drawProp('television', { on: 1 }),
      says: '大结局了，我去叫爷爷来看',
      acts: ['joy', 'happy'],
      back: '爷爷说，他在墙上看得见',
    },
    {
      id: 7,
      resets: true,
      tips: '长按落地灯',
      by: 'hold',
      on: [325, -238],
      size: 260,
      was: drawProp('floorLamp', { on: 1 }),
      now: 'floorLamp',
      says: '怎么黑了，我去交电费',
      acts: ['worried', 'lookAround'],
      back: '物业说，这户三年没人了',
    },
    {
      id: 8,
      tips: '拖动许愿牌给女孩',
      takes: 'pai',
      says: '许愿牌，我去挂树上',
      acts: ['happy', 'pray'],
      has: held('label', 110),
      back: '我许愿，有人能看见我',
    },
    {
      id: 9,
      tips: '拖动菊花给女孩',
      takes: 'hua',
      says: '又是菊花，我去换束玫瑰',
      acts: ['bored', 'still'],
      has: held('blossom', 90),
      back: '花店说，给我只能卖菊花',
    },
    {
      id: 10,
      extra: true,
      tips: '拖动打火机到香炉',
      takes: 'huoji',
      on: [-55, -145],
      size: 70,
      was: drawProp('incense', { on: false }),
      now: ['incense', 90],
      front: true,
    },
    {
      id: 11,
      tips: '拖动椅子到女孩身边',
      takes: 'yizi',
      says: '坐不住，老往上飘，我去走走',
      acts: { motion: 'float', mood: 'worried', pose: 'sit' },
      back: '走了一圈，脚没沾过地',
    },
    {
      id: 12,
      takes: 'juzi',
      trap: '您已游戏失败，不能拖祭品给女孩',
      says: '橘子，给我留的吗',
      acts: ['joy', 'eat'],
      has: held('tangerine', 80),
    },
  ],
  pages: { lose2: scratched('room') },
  room: {
    wall: picture(backdrop('room', 'night')),
    altar: picture('table', { stands: [-50, -255], size: 260 }),
  },
  game: {
    rim1: picture('pictureFrame', { at: [-75, FRAMES], size: [104, 116] }),
    grandpa: window([76, 88], { deadSk: figure(grandpa, { at: [0, -196], scale: 0.5 }) }, { at: [-75, FRAMES] }),
    rim2: picture('pictureFrame', { at: [45, FRAMES], size: [104, 116] }),
    after_win: portrait(),
    after_lose: portrait(),
    while_1: figure(animal('dog', { mood: 'happy', acts: { animation: 'run' } }), {
      at: [90, -450],
      scale: 0.5,
      hidden,
    }),
    after_cao: picture('plant', { stands: [20, -250], size: 100, hidden }), // pushed aside
    while_2: picture('snakeTail', { at: [95, -130], size: 80, hidden }),
    while_7: cover({ opacity: 110, hidden }),
    while_11: picture('chair', { stands: [HER[0], -445], size: 130, hidden }),
    after_back_11: picture('chair', { stands: [-330, -450], size: 90, hidden }),
    badSk: figure(burglar, { at: [-225, -440], scale: 0.95 }),
    ...ghostFrom('win2', girl, { at: HER, scale: 0.98 }),
    list: onShelf({
      shitou: ['stone', '石头'],
      chuizi: ['icon:hammer', '锤子'],
      pai: ['icon:label', '许愿牌'],
      hua: ['icon:blossom', '菊花'],
      huoji: ['lighter', '打火机'],
      yizi: ['chair', '椅子'],
    }),
  },
});
