// A wandering monk is asked to dinner by eighteen households, and by half of them as the dinner. One sees only his
// hands, until the monsters are gone and the elder who has asked for help holds up a mirror.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, collage, cover, figure, group, picture, portrait } from '../../../workshop/kit/index.ts';
import { blossoms, seatedPairScene } from './seatedPair.scene.ts';

/**
 * Used for the small notice of test 8 and again in its close-up, so the face on the paper and the
 * large one are the same monster.
 */
const culprit = portrait(person('monster', { mood: 'angry', build: 'fat' }), '#c98a5a');
/**
 * The sheet comes first and the face lies on it, 84 on 130. The close-up is laid out separately as
 * 320 on 480, so a change to one does not carry over to the other.
 */
const wanted = collage(['sheet', 0, 0, 130], [culprit, 0, 0, 84]);

/**
 * The acts are named after the lines of the scene, `at_start` for `start` and so on to `at_end`,
 * so he changes pose as he speaks them through `talk3`. There is no act for `lose`, because that
 * line belongs to the host. His joy at `win` turns to fright at `end`, when he feels the tail on
 * his foot.
 */
const elder = person('oldMan', {
  wears: 'scholar',
  color: 'brown',
  mood: 'worried',
  slots: { beard: { look: 'longBeard', color: 'white' } },
  acts: {
    animation: { motion: 'idle', mood: 'worried' },
    at_start: { motion: 'talk', mood: 'happy' },
    at_start2: { motion: 'talk', mood: 'worried' },
    at_win: { motion: 'happy', mood: 'joy' },
    at_end: { motion: 'scared', mood: 'worried' },
  },
});
/**
 * This is the face in the mirror on the end page. The host is never drawn, only his hands, so this
 * portrait, together with the tail under `hands.end`, is where he turns out to be a snake. The
 * robe is gold to go with the yellow sleeves.
 */
const snake = person('man', {
  wears: 'robe',
  color: 'gold',
  hair: 'none',
  skin: 'green',
  mood: 'shy',
  slots: { she: { look: 'forkedTongue' } },
});

/**
 * None of the nine tests is a trap, so all of them count. `behind` may name an opener, as
 * `qianbao` in test 4, or a tool, as `liandao` in test 6 and `beizi` in test 9. A tool's `onto`
 * must name a piece that is there to be used: `taoshu` stands in `room`, `gou` in `game`. The keys
 * of `closeUps` are test ids, 5 for the mirror and 8 for the notice. The host has a voice and a
 * place to talk from but no `who`, since the hands stand in for him. `talk3` hangs on `cunzhang`,
 * who is built inside `startNode`.
 */
export default seatedPairScene({
  id: 27928,
  name: '找出全部妖怪',
  title: '找出全部妖怪',
  levelType: '真假',
  view: { at: [0, 25], width: 660 },
  pick: '是妖怪',
  voice: 'man',
  right: '师父好眼力，我回山吃草去',
  wrong: '我真是种地的',
  host: { voice: 'man', talks: [0, -290] },
  hands: {
    sleeve: '#fcb62e',
    calm: true,
    end: { shewei: picture('snakeTail', { at: [62, -470], size: 400, angle: 42 }) },
  },
  cast: [
    person('farmer'),
    person('oldWoman', { color: 'brown' }),
    person('woman', { wears: 'overalls', color: 'blue', hair: 'braid' }),
  ],
  unmasked: [
    person('monster', { mood: 'angry' }),
    person('monster', { mood: 'shy' }),
    person('monster', { mood: 'hungry' }),
  ],
  bubbles: { talk3: { at: [130, 105], who: 'cunzhang', tail: 'right' } },
  lines: {
    start: ['talk3', '师父，十八户都请您吃饭'],
    start2: ['talk3', '有九户，饭就是您'],
    lose: ['host', '施主，这锅水温正好，我先泡泡'],
    win: ['talk3', '九个妖怪，全赶走了'],
    end: ['talk3', '师父，您的尾巴压着我脚了'],
  },
  vain: {
    pairs: { brought: ['host', '这样拿去，试不出来'], else: ['host', '看着都像人，得拿东西试试'] },
  },
  openers: {
    qianbao: { by: 'tap', was: 'wallet', called: '钱袋' },
  },
  tools: {
    liandao: { what: ['sickle', '镰刀'], at: [-325, -320], onto: 'taoshu', where: '桃树' },
    beizi: { what: ['cup', '空杯子'], onto: 'gou', where: '看戏的狗', says: ['host', '狗血剧真灵，哭了一满杯'] },
  },
  tests: [
    {
      id: 1,
      what: ['icon:salt', '盐'],
      says: ['host', '带了瓶盐，烧菜别省'],
      fake: ['give', 'happy', '师父转个身，背上还没撒'],
      real: ['nod', 'worried', '菜淡了？我再放点'],
      caught: '撒多了，我得喝掉半条河',
    },
    {
      id: 2,
      what: ['rice', '糯米'],
      says: ['host', '糯米给你们，想咋吃'],
      fake: ['clap', 'hungry', '塞师父肚子里，再蒸一蒸'],
      real: ['happy', 'happy', '包粽子吧，您吃甜的咸的'],
      caught: '我说的是，塞满他的饭盒',
    },
    {
      id: 3,
      what: ['wineJar', '酒'],
      says: ['host', '出家人不喝，给你们'],
      inHand: true,
      whileSpeaking: true,
      fake: ['wipe', 'love', '料酒呀，我给您抹抹'],
      real: ['happy', 'joy', '我替您喝，您替我念经'],
      caught: '去去腥，没别的意思',
    },
    {
      id: 4,
      what: ['icon:coin', '饭钱'],
      behind: 'qianbao',
      says: ['host', '饭钱，不白吃你们的'],
      fake: ['throw', 'bored', '钱不要，您人留下就行'],
      real: ['bow', 'shy', '不收钱，帮我把驴哄睡'],
      caught: '钱塞牙，我试过',
    },
    {
      id: 5,
      what: ['icon:mirror', '照妖镜'],
      says: ['host', '镜子里有张脸，长着角'],
      fake: ['lookAround', 'shy', '那位是谁，长得真喜庆'],
      real: ['scared', 'scared', '妈呀，长角的，快拿走'],
      caught: '是我，今天气色好',
    },
    {
      id: 6,
      what: ['peachSword', '桃木剑'],
      behind: 'liandao',
      says: ['host', '借你们把剑，切个瓜'],
      inHand: true,
      fake: ['scared', 'scared', '师父，切菜用不着这么大的'],
      real: ['argue', 'sad', '我的桃树，明年吃啥'],
      caught: '它指着我，我痒',
    },
    {
      id: 7,
      what: ['icon:prayer-beads', '佛珠'],
      says: ['host', '戴串佛珠，保平安'],
      inHand: true,
      whileSpeaking: true,
      fake: ['eat', 'dizzy', '这糖葫芦，怎么没有糖'],
      real: ['pray', 'happy', '开过光吗，保佑我家猪吧'],
      caught: '咽下去三颗，在里面念经呢',
    },
    {
      id: 8,
      what: [wanted, '画像'],
      says: ['host', '官府在找这位'],
      inHand: true,
      fake: ['argue', 'angry', '我哪有这么凶，重画'],
      real: ['point', 'shocked', '这不是我家隔壁吗'],
      caught: '赏金是多少，我看看自己值不值',
    },
    {
      id: 9,
      what: [drawProp('cup', { color: 'wine' }), '狗血'],
      behind: 'beizi',
      says: ['host', '狗血，洒地上去去灰'],
      inHand: true,
      fake: ['coverEyes', 'scared', '别泼，我脸是刚画的'],
      real: ['cry', 'cry', '后来呢，她认出他没有'],
      caught: '泼花了，我得从眉毛画起',
    },
  ],
  room: {
    place: picture(backdrop('village', 'evening')),
    taoshu: picture('tree', { stands: [-300, -190], size: 230 }),
    before_liandao: picture(blossoms, { at: [-300, -5], size: 200 }),
    tai: picture(drawProp('nightstand', { color: 'navy' }), { stands: [318, -305], size: 100 }),
    xi: picture(drawProp('television', { on: 1, show: 'broken-heart' }), { stands: [318, -215], size: 110 }),
  },
  game: {
    gou: picture('icon:dog', { at: [320, -265], size: 110 }),
    while_2: picture('steamer', { stands: [0, -300], size: 150, hidden: true }),
    startNode: group({
      cunzhang: figure(elder, { at: [130, -300], scale: 0.86 }),
    }),
    after_lose: group(
      {
        yao1: figure(person('monster', { mood: 'hungry' }), { at: [-220, -330], scale: 0.86 }),
        yao2: figure(person('monster', { mood: 'joy', skin: 'blue' }), { at: [220, -330], scale: 0.86 }),
        guo: picture(drawProp('cauldron', { open: 1 }), { at: [0, -640], size: 400 }),
      },
      { z: 99, hidden: true },
    ),
  },
  endPage: {
    jing: picture('icon:mirror', { at: [-130, -60], size: 430 }),
    lian: picture(portrait(snake), { at: [-130, -30], size: 200 }),
  },
  closeUps: {
    5: group({
      dark: cover({ opacity: 150 }),
      frame: picture('icon:mirror', { size: 620 }),
      face: picture(portrait(person('monster', { mood: 'joy' }), '#4f9fb8'), { at: [0, 40], size: 280 }),
    }),
    8: group({
      dark: cover({ opacity: 150 }),
      sheet: picture('sheet', { size: 480 }),
      face: picture(culprit, { at: [0, 30], size: 320 }),
    }),
  },
});
