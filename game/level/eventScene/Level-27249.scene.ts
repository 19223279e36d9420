// The wall of honour of a company, whose prizes are sayings, taken at their word. Everybody
// hangs under somebody else's, and one who comes from very far has no picture yet.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, group, picture, portrait, words } from '../../../workshop/kit/index.ts';
import { changing, type Guest } from './changePlaces.scene.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';

/**
 * Named like the property it fills, so pictures below can say it by shorthand. The alien starts
 * this way until dianshi_liang brings it.
 */
const hidden = true;
/**
 * The order is the numbering: index i is frame i + 1 and also step i + 1, so reordering the
 * sayings means reordering pairs, bubbles and steps too. The first nine become places for
 * portraits. The tenth gets a frame as well, but stays out of the swapping and waits for the
 * alien.
 */
const PRIZES = [
  '挖空心思',
  '目中无人',
  '远近闻名',
  '先声夺人',
  '度日如年',
  '黑白分明',
  '一毛不拔',
  '满口答应',
  '面不改色',
  '不远万里',
] as const;
/** All nine prizes hang on it. */
const board = drawing(
  () => rect(0, 0, 736, 640, '#8a4b2a', 16) + rect(12, 12, 712, 616, '#c9463f', 10),
  () => ({ x: 0, y: 0, width: 736, height: 640 }),
);
/**
 * Frames 0 to 8 fill three rows of three from the top, since a larger y is higher. Index 5 gives 5
 * % 3 = 2 and floor(5 / 3) = 1, which is [240, -42]. Index 9 has a spot of its own below the rows;
 * without that case its row would be 3, which the list of heights doesn't have.
 */
const at = (i: number) =>
  i < 9 ? ([[-240, 0, 240][i % 3]!, [182, -42, -266][Math.floor(i / 3)]!] as const) : ([-240, -510] as const);
/**
 * Takes the index from 0 but names the plate from 1, so index 0 holds person1_text. The plate sits
 * at -94, half of the 188 the wood measures, and so lies across the lower edge. Both parts are
 * placed relative to the group, and moving a spot in at() takes them along.
 */
const frame = (i: number) =>
  group(
    {
      wood: picture('pictureFrame', { size: [188, 188] }),
      [`person${i + 1}_text`]: group(
        { text: words(PRIZES[i]!, { letters: 28, color: '#ffffff', rim: '#7a4a12' }, { size: [190, 36] }) },
        { at: [0, -94] },
      ),
    },
    { at: at(i) },
  );

/** Number of the frame that he belongs in, and of the one he hangs in. */
const hangs = (who: Parameters<typeof portrait>[0], pair: number, place: number, behind: string): Guest => ({
  who: portrait(who, behind),
  pair,
  at: place - 1,
  size: 142,
});
/**
 * Pins a small thing beside the face, shifted by dx and dy. The const assertion keeps 'face' a
 * literal instead of a plain string. The name itself is typed as any string, so a misspelt icon
 * passes unnoticed here.
 */
const icon = (name: string, dx: number, dy: number, size = 90) => ({ icon: name, at: 'face', dx, dy, size }) as const;

/**
 * Each place is x, y and its number from 1, and a man is home where that number equals his pair.
 * hangs() takes frame numbers from 1 and stores the place from 0: ren6 has pair 1 and frame 4, so
 * he starts at index 3 and belongs at index 0. As written, the nine starting frames are all
 * different and nobody starts at home; keep both when changing one. The keys are also the names
 * used by the steps' speakers, the boxes of the level and the play.
 */
const wall = changing(
  PRIZES.slice(0, 9).map((_, i) => [...at(i), i + 1] as const),
  {
    ren6: {
      ...hangs(person('worker', { mood: 'happy', slots: { dirt: { look: 'dirty' } } }), 1, 4, '#ffe0b0'),
      with: { after_11: picture('shovel', { at: [52, 0], size: 110, hidden }) },
    },
    ren5: hangs(
      person('man', { mood: 'asleep', hair: 'messy', wears: 'pyjamas', slots: { mask: { look: 'eyeMask' } } }),
      2,
      7,
      '#c9c3f0',
    ),
    ren4: hangs(
      person('father', { hair: 'tangled', slots: { dirt: { look: 'dirty' }, fly: icon('fly', 60, -44, 72) } }),
      3,
      5,
      '#d9e6b0',
    ),
    ren1: hangs(person('mother', { mood: 'angry', slots: { horn: icon('loudspeaker', 44, 50, 84) } }), 4, 9, '#ffc9c9'),
    ren2: hangs(
      person('man', { mood: 'joy', skin: 'tan', slots: { hat: { look: 'strawHat' }, shades: { look: 'sunglasses' } } }),
      5,
      8,
      '#b8ecff',
    ),
    ren3: hangs(
      person('clerk', {
        mood: 'sleepy',
        skin: 'pale',
        slots: { bags: { look: 'smokyEyes' }, cup: icon('hot-beverage', 50, 50, 70) },
      }),
      6,
      2,
      '#b9b8dd',
    ),
    ren7: hangs(
      person('man', { mood: 'worried', hair: 'tuft', slots: { scissors: icon('scissors', 60, -60, 70) } }),
      7,
      3,
      '#f7d9ee',
    ),
    ren8: hangs(
      person('woman', { mood: 'smug', slots: { cheeks: { look: 'puffyCheeks' }, nut: icon('chestnut', 44, 52, 60) } }),
      8,
      1,
      '#ffe2bd',
    ),
    ren9: hangs(person('boss', { mood: 'bored', color: 'black' }), 9, 6, '#d6d6de'),
  },
  { size: [150, 150], numbered: true, mark: 'icon:1st-place-medal', markAt: [74, 62] },
);

/** Each of them has a word in his own frame. */
const says = <const W extends string>(i: number, who: W, voice: 'man' | 'woman' = 'man') =>
  ({ at: [at(i)[0], at(i)[1] + 120], who, voice }) as const;

/**
 * Steps 1 to 9 are the portraits, 10 the alien and 11 the shovel, which step 1 waits for. Bubbles
 * follow frames, not the digits in the names: ren5 speaks from person2_talk. Keys such as place4
 * count from 0, so ren3's joke there belongs to frame 5. The tenth frame, its area and the picture
 * after step 10 share at(9), but alien_talk has its own coordinates and must be moved by hand. The
 * screen and dianshi_liang likewise need the same position and size to cover each other.
 */
export default eventScene({
  id: 27249,
  name: '照片挂错人了',
  title: '把照片挂到对的奖项',
  loses: { seconds: 180 },
  levelType: '找茬',
  data: wall.data,
  view: { at: [0, -60], width: 740 },
  teller: 'man',
  messageAt: [0, 345],
  bubbles: {
    person1_talk: says(0, 'ren6'),
    person2_talk: says(1, 'ren5'),
    person3_talk: says(2, 'ren4'),
    person4_talk: says(3, 'ren1', 'woman'),
    person5_talk: says(4, 'ren2'),
    person6_talk: says(5, 'ren3'),
    person7_talk: says(6, 'ren7'),
    person8_talk: says(7, 'ren8', 'woman'),
    person9_talk: says(8, 'ren9'),
    alien_talk: { at: [-130, -520], who: 'jiang', voice: 'monster' },
  },
  lines: {
    start: ['', '奖全是成语，照片全挂错了'],
    wish_10: ['', '还有一位没来，路上连信号都没有'],
    wants_1: ['person1_talk', '位置是对了，我的铲子呢'],
    late: ['', '老板来了，没一个对的'],
    win: ['', '看看人家，三光年都没迟到'],
    win2: ['alien_talk', '老板，路费能报吗'],
  },
  vain: {
    ren1: ['person4_talk', '我没喊，我平时就这么说话'],
    ren2: ['person5_talk', '我请的是三天假，三年前的事了'],
    ren3: ['person6_talk', '三天没睡，脸白了，眼圈没白'],
    ren4: ['person3_talk', '我还没进门，大家就知道是我'],
    ren5: ['person2_talk', '谁在说话，我咋看不见'],
    ren6: ['person1_talk', '领导让我动脑，我只会动铲子'],
    ren7: ['person7_talk', '理发师就收我一毛，没得剪'],
    ren8: ['person8_talk', '唔，行，唔，都行'],
    place0: { ren9: ['person9_talk', '心思我有，一般不挖'] },
    place1: { ren2: ['person5_talk', '墨镜不耽误看你'], ren9: ['person9_talk', '我看着你呢，一直看着'] },
    place2: { ren1: ['person4_talk', '我那叫远近都听见，差一个字'], ren2: ['person5_talk', '我跑得远，可没人认识我'] },
    place4: { ren3: ['person6_talk', '我是度夜如年'] },
    place5: { ren9: ['person9_talk', '我这是全黑，没有白'] },
    place6: { ren9: ['person9_talk', '我不小气，年终奖发过橘子'] },
    place8: { ren5: ['person2_talk', '我那是睡着了'] },
    ren9: ['person9_talk', '我在笑呀，你看不出来吗'],
    dianshi_liang: ['', '电视没信号，敲两下试试'],
    else: ['', '成语别往深处想，就看字面'],
  },
  steps: [
    { id: 2, tips: '拖动戴眼罩的人到“目中无人”', says: ['person2_talk', '领奖时，我把话筒当老板握了手'] },
    { id: 3, tips: '拖动头上有苍蝇的人到“远近闻名”', says: ['person3_talk', '闻名，是用鼻子闻的那个闻'] },
    { id: 4, tips: '拖动拿喇叭的人到“先声夺人”', says: ['person4_talk', '喇叭坏了三年，没人发现'] },
    { id: 5, tips: '拖动戴草帽的人到“度日如年”', says: ['person5_talk', '请三天假，我过成了三年'] },
    { id: 6, tips: '拖动有黑眼圈的人到“黑白分明”', says: ['person6_talk', '动物园来电话，问我吃不吃竹子'] },
    { id: 7, tips: '拖动头发最少的人到“一毛不拔”', says: ['person7_talk', '就剩这一毛，谁舍得拔'] },
    { id: 8, tips: '拖动脸鼓鼓的人到“满口答应”', says: ['person8_talk', '嘴占着呢，老板说啥我都点头'] },
    { id: 9, tips: '拖动没表情的人到“面不改色”', says: ['person9_talk', '我现在高兴坏了，你看'] },
    { id: 11, extra: true, says: ['person1_talk', '有了它，停车场都能挖出宝'] },
    {
      id: 1,
      after: 11,
      tips: '拖动铲子给戴安全帽的人，|拖动戴安全帽的人到“挖空心思”',
      says: ['person1_talk', '挖了八年，挖通了隔壁公司'],
    },
    { id: 10, tips: '双击电视，|拖动外星人到空画框', says: ['alien_talk', '我每天三光年，从不请假'] },
  ],
  game: {
    office: picture(backdrop('room')),
    bang: picture(board, { at: [0, -50] }),
    frames: group(Object.fromEntries(PRIZES.map((_, i) => [`person${i + 1}`, frame(i)]))),
    places: wall.places,
    person10_area: area([180, 180], { at: at(9) }),
    after_10: picture(
      'icon:alien',
      { at: at(9), size: 120, hidden },
      { jiang: picture('icon:1st-place-medal', { at: [74, 62], size: 60 }) },
    ),
    people: wall.guests,
    marks: wall.marks,
    screen: picture(drawProp('television', { on: 1 }), { at: [40, -520], size: 230 }),
    waixingren: carried('icon:alien', { at: [40, -510], size: 100, hidden }),
    dianshi_liang: touched('television', { at: [40, -520], size: 230 }),
    chanzi: carried('shovel', { at: [270, -520], size: 150 }),
  },
});
