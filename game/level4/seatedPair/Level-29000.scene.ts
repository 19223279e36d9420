// A doorman looks for false ladies: the more elegant, the faker. The real
// ones slurp, since they have only come for breakfast. The club is next door.

import { line, oval, rect } from '../../../art/draw.ts';
import { byItself, drawing, person } from '../../../art/index.ts';
import { type Art, backdrop, collage, figure, group, picture, portrait } from '../../../workshop/kit/index.ts';
import { seatedPairScene, torchlight, wallHole } from './seatedPair.scene.ts';

/**
 * The false ladies who fill the club after a loss, each sipping from a bowl with a smug face. One
 * figure takes it as it is; the other spreads it first and then adds purple and a bun, so keys
 * written after it win. Slots given there would replace these whole, and the bowl would be gone
 * while the drinking went on. The real lady after a win also drinks, but has her own bowl, in the
 * other hand, and a happy mood.
 */
const fussy = {
  mood: 'smug',
  slots: { cha: { icon: 'draw:bowl', at: 'handRight', size: 84 } },
  acts: { animation: { motion: 'drink', mood: 'smug' } },
} as const;
/**
 * What the magnet pulls off the real lady, where the false one loses a necklace. The second
 * function gives the bounds, and they have to leave room for the stroke: the ring reaches 20 to
 * each side and its line of 9 adds half of that, 24.5 in all, inside the 26 allowed. Upwards it
 * comes to -46.5, inside -48, and the handle ends at 40, inside 42. A thicker ring needs a larger
 * box.
 */
const opener = drawing(
  () => oval(0, -26, 20, 16, 'none', 'stroke="#8d98ad" stroke-width="9"') + rect(-6, -12, 12, 52, '#e8304f', 6),
  () => ({ x: -26, y: -48, width: 52, height: 90 }),
);
/** To the magnet in her hand. */
const drawn = (thing: Art) => collage(['icon:magnet', 0, 0, 84], [thing, 0, -66, 104]);
/** The form with a name on it. */
const signed = (name: string) =>
  collage(['icon:clipboard', 0, 0, 84], [drawing(() => line(name, '#2f6fd0', 7)), 0, -2, 46]);
/**
 * Beside the feet in both answers to the fourth test, moved 88 sideways so that it doesn't sit on
 * the shoes. The false lady calls it a hamster and the real one stamps and asks for a shoe; the
 * mouse is the same for both and gives nothing away.
 */
const mouse = { icon: 'mouse', at: 'feet', size: 76, dx: 88, dy: 14, z: 95 } as const;

/**
 * Used twice, as the women who come in and as the faces on the doorman's sheet, so the portraits
 * always match the cast. The sheet places them by index: 122, 205 and 288, which centres the
 * middle one on the sheet, itself at 205. That spacing is made for three. A fourth would land at
 * 371 and pull the row off centre, so the start and the step have to change with the number.
 */
const LADIES = [
  person('beauty'),
  person('beauty', { color: 'purple', hair: 'bun' }),
  person('beauty', { color: 'teal', hair: 'wavy', hairColor: 'chestnut' }),
];
/** As long as he speaks of them. */
const wanted = drawing(
  () => rect(0, 0, 330, 130, '#fff6e3', 10, 'stroke="#c8975a" stroke-width="6"'),
  () => ({ x: -3, y: -3, width: 336, height: 136 }),
);

/**
 * Eight tests find the eight false ladies of the title; the ninth is a trap. It has the text of a
 * lost game instead of a caught line, and false and real ladies sneeze alike, so the flowers prove
 * nothing. The host's line warn_prop_9 speaks of it. In test 4 the mouse is behind dong, whose
 * picture changes from a hole with a face in it to the bare hole. In test 8 the wet look is
 * repeated in first, fake and real: left out of an answer, she would be dry again while the pipe
 * still sprays.
 */
export default seatedPairScene({
  id: 29000,
  name: '名媛有点假',
  title: '找出八个假名媛',
  levelType: '真假',
  view: { at: [0, 25], width: 660 },
  pick: '假名媛',
  voice: 'woman',
  them: '两个女人',
  right: '你是怎么识破我的',
  wrong: '是不是误会了',
  host: {
    who: person('groom', { color: 'wine', acts: { at_win3: { motion: 'coverEyes', mood: 'shy' } } }),
    voice: 'man',
    scale: 0.76,
  },
  cast: LADIES,
  bubbles: {
    talk2: { at: [170, 152], who: 'after_win', tail: 'right' },
    talk3: { at: [-170, 152], who: 'after_win3' },
  },
  lines: {
    start: ['host', '最近有以下假名媛伪装混进我们俱乐部，你注意一些', 3.5],
    start2: ['host', '越优雅的，越要查'],
    lose: ['host', '满屋子翘兰花指，都端不稳碗'],
    win: ['host', '真名媛，里面请'],
    win2: ['talk2', '什么媛，我来喝豆浆的'],
    win3: ['talk3', '小伙子，俱乐部在隔壁'],
    warn_prop_9: ['host', '花收着，她们一闻就打喷嚏'],
  },
  openers: {
    dong: {
      by: 'double',
      was: collage([wallHole, 0, 0, 100], ['icon:mouse-face', 0, -14, 48]),
      now: wallHole,
      called: '墙洞',
      at: [-320, -183],
      size: 90,
    },
  },
  tests: [
    {
      id: 1,
      what: ['icon:shortcake', '蛋糕'],
      says: ['host', '蛋糕，请慢用'],
      fake: [
        'give',
        'smug',
        '别动，它的左脸更上镜',
        { icon: 'mobile-phone', size: 70 },
        { icon: 'shortcake', at: 'handLeft', size: 90 },
      ],
      real: ['eat', 'joy', '就一口的事，还有吗'],
      caught: '差一张就凑满九张了',
    },
    {
      id: 2,
      what: ['icon:radio', '音乐机'],
      says: ['host', '放段天气预报'],
      fake: ['pray', 'love', '这首交响乐，我在巴黎哭过'],
      real: ['run', 'shocked', '有雨？我被子还在楼顶'],
      caught: '那阵雨，写得真有层次',
    },
    {
      id: 3,
      what: ['icon:flashlight', '手电筒'],
      says: ['host', '我照一下，对对脸'],
      inHand: true,
      host: ['carry', 'neutral', '', { icon: 'flashlight', size: 80 }],
      fake: ['handsOnHips', 'smug', '打左边，右脸今天休息'],
      real: ['coverEyes', 'angry', '晃谁呢，我以为上菜了'],
      caught: '右脸还没修好',
    },
    {
      id: 4,
      what: ['icon:mouse', '老鼠'],
      behind: 'dong',
      host: ['still', 'shocked'],
      says: ['host', '这是，哪来的'],
      fake: ['nod', 'worried', '哦，是进口的仓鼠吧', mouse],
      real: ['stomp', 'angry', '鞋呢，谁借我一只鞋', mouse],
      caught: '抱我走，快，它看我了',
    },
    {
      id: 5,
      part: 'legs',
      by: 'down',
      tips: '下滑一双高跟鞋',
      says: ['host', '站了三小时，换拖鞋吧'],
      fake: ['still', 'cry', '不累，脚已经不是我的了'],
      real: ['kick', 'joy', '早脱了，高跟鞋给你当门挡', { shoes: 'slippers', color: 'pink' }],
      caught: '有椅子吗，地上也行',
    },
    {
      id: 6,
      what: ['icon:magnet', '吸铁石'],
      says: ['host', '安检，吸一吸'],
      fake: [
        'pull',
        'shocked',
        '我的纯金项链，怎么飞了',
        { icon: drawn(byItself({ look: 'necklace', color: 'gold' })), size: 130 },
      ],
      real: ['still', 'neutral', '吸走了我的开瓶器', { icon: drawn(opener), size: 130 }],
      caught: '金的也会想家',
    },
    {
      id: 7,
      what: ['icon:clipboard', '登记表'],
      says: ['host', '写下名字，背面咋印着豆浆价'],
      first: ['write', 'neutral'],
      fake: [
        'give',
        'smug',
        '伊丽莎白，后面是桂芳',
        { icon: signed('0,30 14,0 22,40 36,4 44,40 58,4 66,40 80,0 100,34'), size: 84 },
      ],
      real: ['give', 'happy', '王桂芳，要写饭量吗', { icon: signed('10,4 90,4 50,4 50,44 10,44 90,44'), size: 84 }],
      caught: '桂芳也很国际的',
    },
    {
      id: 8,
      by: 'hold',
      at: [300, 170],
      size: 130,
      was: 'pipe',
      now: collage(['pipe', 0, 0, 130], ['icon:sweat-droplets', -20, -50, 70]),
      tips: '长按墙上的水管',
      host: ['still', 'shocked'],
      atOnce: true,
      says: ['host', '不好，水管爆了'],
      first: ['coverEyes', 'shocked', '', { look: 'wet' }],
      fake: ['coverEyes', 'scared', '别看，我的脸在往下流', { look: 'wet' }],
      real: ['clap', 'happy', '拿盆，拿盆，能洗三天菜', { look: 'wet' }],
      caught: '刚才那张脸，画了四小时',
    },
    {
      id: 9,
      what: ['icon:bouquet', '花'],
      trap: '你已游戏失败，花不能拖给女人',
      says: ['host', '糟糕，谁带了纸巾'],
      fake: ['shake', 'sick', '阿嚏，送我的呀'],
      real: ['shake', 'sick', '阿嚏，能拌面不'],
    },
  ],
  room: { place: picture(backdrop('restaurant', 'evening')) },
  game: {
    before_start2: group({
      sheet: picture(wanted, { at: [205, -10], size: 270 }),
      ...Object.fromEntries(
        LADIES.map((who, i) => [`face${i}`, picture(portrait(who, '#f6d7e4'), { at: [122 + i * 83, -10], size: 74 })]),
      ),
    }),
    hand_8: picture('splash', { at: [255, 70], size: 260, hidden: true }),
    while_3: group({ torchlight }, { hidden: true }),
    after_lose: group(
      {
        yuan: figure(person('beauty', fussy), { at: [-200, -300], scale: 0.86 }),
        yuan2: figure(person('beauty', { ...fussy, color: 'purple', hair: 'bun' }), { at: [200, -300], scale: 0.86 }),
      },
      { hidden: true },
    ),
    after_win: figure(
      person('beauty', {
        mood: 'happy',
        slots: { wan: { icon: 'draw:bowl', at: 'handLeft', size: 90 } },
        acts: { animation: 'drink' },
      }),
      { at: [190, -300], scale: 0.86, hidden: true },
    ),
    after_win3: figure(person('chef', { mood: 'happy', acts: { animation: 'point' } }), {
      at: [-190, -300],
      scale: 0.86,
      hidden: true,
    }),
  },
});
