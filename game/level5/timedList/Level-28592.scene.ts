// Grandmother can't think of any word, so everything is "that whatsit". The last whatsit is on her own nose.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { asking } from './asking.scene.ts';

/** Six things stand on each of two shelves, and grandmother clears them once. */
const spot = (i: number) => [[-310, -200, -90, 90, 200, 305][i % 6]!, i < 6 ? 180 : 14, 94] as const;
const SHELVES = [
  [
    'dryer',
    'melon',
    'remote',
    'clock',
    'radio',
    'peach',
    'umbrella',
    'fan',
    'soap',
    'bell',
    'hat',
    'cat',
    'glassesArea',
  ],
  [
    'pill',
    'book',
    'newspaper',
    'needle',
    'kettle',
    'purse',
    'broom',
    'shoe',
    'cactus',
    'teapot',
    'ruler',
    'pencil',
    'glassesArea',
  ],
] as const;
/** She repeats what she has asked for last. */
const repeated = Object.fromEntries(
  [10, 9, 8, 7, 6, 5, 4, 3, 2, 1].map(round => [`after_round_${round}`, { grannySk: `round_${round}` }]),
);

/** She gropes for the word whenever she asks, and is glad of whatever is found. */
const ROUNDS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10];
const FOUND = ['dryer', 'melon', 'remote', 'clock', 'cat', 'pencil', 'book', 'kettle', 'shoe', 'needle', 'cactus'];
const acts = {
  ...Object.fromEntries(ROUNDS.map(round => [`once_round_${round}`, { motion: 'talk', mood: 'worried' }] as const)),
  ...Object.fromEntries(FOUND.map(thing => [`at_${thing}`, { motion: 'idle', mood: 'happy' }] as const)),
} as const;

export default asking({
  id: 28592,
  name: '她说啥你点啥',
  title: '帮奶奶找那个啥',
  levelType: '搞笑',
  loses: { at: 5 },
  askAt: [36, -352],
  asker: 'granny',
  basket: [-112, -500],
  view: { at: [0, -372], width: 640 },
  bubbles: {
    granny: { at: [-190, -238], who: 'grannySk' },
    boy: { at: [190, -300], who: 'boySk', tail: 'right' },
  },
  lines: {
    start: ['granny', '帮我拿那个啥，就那个'],
    start2: ['granny', '都在架子上，我叫不出名'],
    board_6: ['granny', '这些收了，换下一批'],
    lose: ['granny', '算了，我自己找那个啥'],
    win: ['granny', '难怪，今天看你特别清楚'],
    win2: ['granny', '谢谢你呀，那个谁'],
    win3: ['boy', '奶奶，我是你孙子'],
  },
  vain: {
    ...repeated,
    radio: ['boy', '奶奶，这个是听戏的'],
    umbrella: ['boy', '今天没下雨，用不上这个'],
    fan: ['granny', '这个我认得，叫电扇'],
    purse: ['granny', '钱包空的，我翻过了'],
    else: ['granny', '不是那个，是那个'],
  },
  behind: {
    room: picture(backdrop('room', 'evening')),
    shelf1: picture('wallShelf', { at: [-190, 118], size: 330 }),
    shelf2: picture('wallShelf', { at: [190, 118], size: 330 }),
    shelf3: picture('wallShelf', { at: [-190, -50], size: 330 }),
    shelf4: picture('wallShelf', { at: [190, -50], size: 330 }),
    grannySk: figure(
      person('oldWoman', {
        slots: { glasses: { look: 'glasses' } },
        acts: { ...acts, at_win: { motion: 'laugh', mood: 'joy' } },
      }),
      { at: [-190, -620], scale: 0.84 },
    ),
    boySk: figure(person('schoolboy', { acts: { at_win2: { motion: 'still', mood: 'bored' } } }), {
      at: [190, -610],
      scale: 0.72,
    }),
  },
  rounds: [
    { asks: '一开就刮热风的那个啥', picks: ['dryer'], board: SHELVES[0] },
    { asks: '买它得先拍两下的那个啥', picks: ['melon'] },
    { asks: '老头子看电视攥着的那个啥', picks: ['remote'] },
    { asks: '天天早上挨我一巴掌的那个啥', picks: ['clock'] },
    { asks: '掉毛还不干活的那个啥', picks: ['cat'] },
    { asks: '你放假不爱写的那俩啥', picks: ['book', 'pencil'], board: SHELVES[1] },
    { asks: '一生气就冒烟尖叫的那个啥', picks: ['kettle'] },
    { asks: '老头子藏钱，一股脚味的那个啥', picks: ['shoe'] },
    { asks: '一扎就哎哟的那俩啥', picks: ['needle', 'cactus'] },
    { asks: '得先戴上它，才能找着它的那个啥', picks: ['glassesArea'] },
  ],
  goods: {
    dryer: { name: '吹风机', icon: 'hairDryer', at: spot(0), says: ['granny', '吹完头发，它比我还喘'] },
    melon: { name: '西瓜', icon: 'icon:watermelon', at: spot(1), says: ['granny', '中间那口给你，别跟你爷爷说'] },
    remote: { name: '遥控器', icon: 'remote', at: spot(2), says: ['granny', '换了一圈，还是刚才那个好看'] },
    clock: { name: '闹钟', icon: 'icon:alarm-clock', at: spot(3), says: ['granny', '我都起来遛完弯了，它才响'] },
    radio: { name: '收音机', icon: 'icon:radio', at: spot(4) },
    peach: { name: '桃子', icon: 'icon:peach', at: spot(5) },
    umbrella: { name: '雨伞', icon: 'icon:closed-umbrella', at: spot(6) },
    fan: { name: '电扇', icon: 'fan', at: spot(7) },
    soap: { name: '香皂', icon: 'icon:soap', at: spot(8) },
    bell: { name: '铃铛', icon: 'icon:bell', at: spot(9) },
    hat: { name: '帽子', icon: 'icon:womans-hat', at: spot(10) },
    cat: { name: '猫', icon: 'icon:cat', at: spot(11), says: ['boy', '奶奶，它听见了'] },
    pill: { name: '药片', icon: 'icon:pill', at: spot(0) },
    book: { name: '作业本', icon: 'exerciseBook', at: spot(1), says: ['boy', '奶奶，这个真不用拿'] },
    newspaper: { name: '报纸', icon: 'icon:newspaper', at: spot(2) },
    needle: { name: '针', icon: 'icon:sewing-needle', at: spot(3), says: ['granny', '哎哟，找着了'] },
    kettle: { name: '水壶', icon: 'kettle', at: spot(4), says: ['granny', '别叫了，来了来了'] },
    purse: { name: '钱包', icon: 'icon:purse', at: spot(5) },
    broom: { name: '扫帚', icon: 'icon:broom', at: spot(6) },
    shoe: { name: '旧鞋', icon: 'icon:hiking-boot', at: spot(7), says: ['granny', '三百二，他说只剩八块'] },
    cactus: { name: '仙人掌', icon: 'icon:cactus', at: spot(8), says: ['granny', '哎哟，是它找着我了'] },
    teapot: { name: '茶壶', icon: 'icon:teapot', at: spot(9) },
    ruler: { name: '尺子', icon: 'icon:straight-ruler', at: spot(10) },
    pencil: { name: '铅笔', icon: 'icon:pencil', at: spot(11), says: ['boy', '铅笔断了，写不了，真的'] },
    glassesArea: { name: '奶奶鼻子上的眼镜', icon: [150, 90], at: [-190, -340] },
  },
});
