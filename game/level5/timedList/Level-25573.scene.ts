// A village serial in which nobody uses his real name. Six of the 21 carry what another nickname seems to come from: the night owl
// has the telescope. But they stand as the clues do, and each clue's people before one colour. Whoever tells of them has always been there, too: she is the 22nd, and peeps in with her pencil.

import { type PropName, person } from '../../../art/index.ts';
import { type Actor, backdrop, picture, portrait } from '../../../workshop/kit/index.ts';
import { chart, known, nameFor } from './chart.scene.ts';

/**
 * The order counts, for the colour of a card follows from its index alone. Each stretch of seven
 * holds three clues, of three, two and two people, and the chart has seven columns: 香饽饽, at index
 * 7, opens the second stretch. One villager put in or taken out in the middle would shift the
 * colours of all who come after. The nicknames have to be spelled exactly as in the clues.
 */
const VILLAGERS: readonly (readonly [nickname: string, who: Actor, by: PropName, says?: string])[] = [
  ['醋坛子', person('woman', { mood: 'angry' }), 'icon:mobile-phone', '老公夸月亮，她骂到天亮'],
  ['母老虎', person('woman', { hair: 'bun', color: 'red', mood: 'angry' }), 'rollingPin', '她一声吼，隔壁老公都去洗碗'],
  ['火药桶', person('worker', { mood: 'angry' }), 'icon:cooked-rice', '我问他吃了没，他吵到晚饭'],
  ['落汤鸡', person('clerk', { mood: 'sad' }), 'icon:umbrella-with-rain-drops', '有伞，舍不得打湿'],
  ['旱鸭子', person('athlete'), 'icon:fishing-pole', '他离河三里钓鱼，钩住了我'],
  ['夜猫子', person('boy'), 'icon:telescope', '半夜三点，他看见我在看他'],
  ['瞌睡虫', person('schoolgirl', { mood: 'asleep' }), 'icon:bug', '老师点名，同桌替她打呼'],
  ['香饽饽', person('beauty'), 'icon:bouquet', '媒人排了三里地，我挨个数的'],
  ['热心肠', person('nurse'), 'icon:hot-dog', '肠是热的，我一天路过八回'],
  ['和事佬', person('captain', { wears: 'cardigan', mood: 'happy' }), 'icon:handshake', '他劝完架，两家改骂他了'],
  ['铁公鸡', person('boss'), 'icon:purse', '他发的红包是空的，还要回收'],
  ['书呆子', person('teacher'), 'icon:deciduous-tree', '走路撞了树，她还说借过'],
  ['飞毛腿', person('schoolboy'), 'icon:dog', '狗在他后头追，我在狗后头'],
  ['路痴', person('father', { mood: 'worried' }), 'icon:sake', '打瓶酱油走了三天，我跟了三天'],
  ['千里眼', person('oldMan'), 'icon:crescent-moon', '月亮上晾了几件衣服，他有数'],
  ['牌仙', person('oldWoman', { mood: 'smug' }), 'icon:mahjong-red-dragon', '三缺一，她在梦里都能来'],
  ['鱼见愁', person('farmer'), 'icon:ring-buoy', '鱼没上来，他下去了三回'],
  ['大喇叭', person('mother', { mood: 'joy' }), 'icon:telephone', '她说的悄悄话，隔壁村都记下了'],
  ['馋猫', person('girl', { mood: 'hungry' }), 'icon:pill', '消食片刚下肚，又喊饿了'],
  ['药罐子', person('man', { mood: 'dizzy' }), 'icon:poultry-leg', '鸡腿泡在药里，他说入味'],
  ['墙头草', person('scholar', { wears: 'suit', hair: 'slick' }), 'icon:wind-face', '两家吵架，他两家都吃了饭'],
];

/** In each row three belong together, then two, and two. */
const [YELLOW, BLUE, PINK] = ['#ffe08a', '#a9dcf5', '#ffc2cf'];
/**
 * Taken by index modulo seven. Index 9, 和事佬, gives 2 and so yellow, like the two before him; index
 * 10, 铁公鸡, gives 3 and starts the blue pair. Neighbouring groups differ in colour, also where pink
 * ends one stretch and yellow begins the next.
 */
const TOGETHER = [YELLOW, YELLOW, YELLOW, BLUE, BLUE, PINK, PINK];

/**
 * The clues list the villagers in the very order of VILLAGERS, and their headings say how many
 * people belong to each, so text, list and colours must change together. The 22nd has no card and
 * no colour. She is built from the same options in `peeping` and in `finale`, which lets her be
 * recognised at the end. An entry without a saying gets no `says` key instead of an undefined one.
 */
export default chart({
  id: 25573,
  name: '这张脸叫什么',
  title: '给村里人对上外号',
  levelType: '动脑',
  loses: { at: 5, seconds: 260 },
  set: { near: 60 },
  teller: 'oldWoman',
  bubbles: {},
  lines: {
    start: ['', '村里二十二口人，没一个叫真名'],
    start2: ['', '东西乱借，站队从来不乱'],
    late: ['', '天黑了，叫谁谁也听不见'],
    lose: ['', '连外号都叫错，你是隔壁村的吧'],
    win: ['', '还差一个，谁天天盯着人家看'],
    win2: ['', '看我干啥，我可忙了'],
  },
  vain: {
    cluePanel: ['', '他们跟谁像，就跟谁站一块'],
    else: ['', '他们跟谁像，就跟谁站一块'],
    brought: [
      ['', '叫错了，人家不理你'],
      ['', '别光看东西，看他跟谁站一块'],
    ],
  },
  around: { village: picture(backdrop('village')) },
  headline: '《村口情报站》演员表',
  columns: 7,
  cell: [102, 150],
  view: { at: [0, 20], width: 515 },
  behind: {
    peeping: picture(known(person('oldWoman', { mood: 'smug', color: 'red' }), 'icon:pencil'), {
      at: [322, 232],
      size: 84,
    }),
  },
  clues: [
    ['脾气大，三个', ['醋坛子', '母老虎', '火药桶']],
    ['怕水，两个', ['落汤鸡', '旱鸭子']],
    ['睡不对点，两个', ['夜猫子', '瞌睡虫']],
    ['人人爱找，三个', ['香饽饽', '热心肠', '和事佬']],
    ['不撒手，两个', ['铁公鸡', '书呆子']],
    ['出门就没影，两个', ['飞毛腿', '路痴']],
    ['坐得住，三个', ['千里眼', '牌仙', '鱼见愁']],
    ['嘴没闲过，两个', ['大喇叭', '馋猫']],
    ['风一吹就倒，两个', ['药罐子', '墙头草']],
  ],
  cards: VILLAGERS.map(([nickname, who, by, says], i) =>
    nameFor(nickname, known(who, by, TOGETHER[i % TOGETHER.length]), says ? { says } : {}),
  ),
  finale: [portrait(person('oldWoman', { mood: 'smug', color: 'red' })), '第二十二位：闲得慌'],
});
