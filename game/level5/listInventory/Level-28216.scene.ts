// Grandma's recipe says "some" of everything, and her granddaughter takes it at its word. The dough fills the shop.
// "Some" is a spoon: it says so on its tag, in the list from the first picture on.

import { dot, type Hex, line, oval, rect, shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import {
  area,
  backdrop,
  collage,
  component,
  figure,
  group,
  noted,
  type Place,
  picture,
  portrait,
} from '../../../workshop/kit/index.ts';
import { LEFT, toolJobScene } from './toolJob.scene.ts';

const hidden = true;
/**
 * A slow beat shared by the dough in the basin and the finished pastry, so that it goes on
 * breathing when one picture takes over from the other.
 */
const breathes = component('NodeAnimation', { motion: 'beat', size: 3, seconds: 1.6 });

/**
 * The darker outline lies under a slightly smaller light one and shows as a rim. The foot is at y
 * 0 and the rest rises into negative y, so `stands` sets the dough down on its base at whatever
 * scale it is used.
 */
const dough = drawing(
  () =>
    shape('-120,0,0.4 -134,-60 -100,-120 -30,-146 40,-140 104,-112 132,-56 118,0,0.4', '#e8c98a') +
    shape('-108,-8,0.4 -120,-60 -90,-110 -30,-134 38,-128 94,-102 118,-54 104,-8,0.4', '#fff1cf') +
    oval(-44, -92, 22, 12, '#ffffff') +
    dot(-26, -58, 7, '#402a32') +
    dot(26, -58, 7, '#402a32') +
    line('-14,-40 0,-32 14,-40', '#402a32', 5),
);
/**
 * Crumbs of filling for the dough's skin. The box is given by hand and nearly matches the dough's
 * own extent of -134 to 132 by -146 to 0. Measured from the dots alone it would be smaller, and
 * the crumbs would no longer fall on the dough when both stand at [0, 0]. The colours repeat after
 * three, so the fourth dot is red again.
 */
const bits = drawing(
  () =>
    [
      [-70, -60],
      [60, -84],
      [-20, -110],
      [84, -40],
      [-84, -24],
    ]
      .map(([x, y], i) => dot(x!, y!, 10, ['#a8322a', '#7a4a2a', '#2a2336'][i % 3]!))
      .join(''),
  () => ({ x: -130, y: -146, width: 262, height: 146 }),
);

/**
 * Lies in the basin from the egg in step 2 until step 8. The heaps and blots on it go with the
 * beating in step 7, while the batter itself stays until the flour turns it into dough.
 */
const batter = drawing(() => oval(0, 0, 118, 30, '#f0c24e') + oval(-30, -6, 40, 9, '#f9dd88'));
/** What has gone into the basin lies on the egg until it is beaten. */
const heap = drawing(() => shape('-40,0,0.4 -16,-26,0.5 14,-28,0.5 40,0,0.4 0,10,0.5', '#ffffff'));
/**
 * Serves for the honey and the oil, which differ in colour alone; the white glint is the same for
 * both.
 */
const blot = (colour: Hex) => drawing(() => oval(0, 0, 40, 13, colour) + oval(-12, -4, 12, 3, '#ffffff'));
/** Where the whisk has thrown it. */
const splashes = drawing(() =>
  [-310, -236, -150, -64, 30, 96, 188, 262, 330]
    .map((x, i) => oval(x, (i * 29) % 52, 13 + (i % 3) * 7, 10 + (i % 2) * 6, '#f0c24e'))
    .join(''),
);
/**
 * Reaches about 12 beyond the dough to the left, right and top, so it covers the dough when both
 * stand on the same point. It is drawn solid here; the `opacity` where it is placed lets the face
 * show through.
 */
const film = drawing(() =>
  shape('-140,-10,0.4 -146,-70 -104,-134 -30,-158 44,-152 114,-122 144,-62 136,-10,0.4', '#bfe6ff'),
);
const raisins = drawing(
  () =>
    oval(-24, 12, 24, 16, '#5a2a48') +
    oval(22, 16, 24, 16, '#6d3556') +
    oval(0, -14, 25, 17, '#4a2140') +
    line('-10,-16 0,-12 10,-17', '#8a5274', 4) +
    line('14,15 22,19 32,14', '#8a5274', 4),
);
/**
 * Six shreds, 16 apart. The start height repeats after three and the end height after two, so no
 * pair of heights comes twice among the six and the heap looks loose.
 */
const shreds = drawing(() =>
  [-40, -24, -8, 8, 24, 40]
    .map((x, i) => {
      // For the first shred x is -40 and i is 0, which gives "-40,-8 -24,4", sloping down. The
      // second gives "-24,1 -8,-10", sloping up, because y runs down in a drawing. Each shred ends
      // at the x where the next one starts.
      const way = `${x},${-8 + (i % 3) * 9} ${x + 16},${4 - (i % 2) * 14}`;
      // The same path twice: 13 wide in brown, then 7 wide in white, which leaves 3 of brown on
      // either side as the husk.
      return line(way, '#b08a62', 13) + line(way, '#ffffff', 7);
    })
    .join(''),
);

/**
 * A single cherry on its stem. Step 23 shows it twice, in slightly different sizes, one on each
 * side of the dough.
 */
const earring = drawing(
  () => line('0,-40 6,-18 0,4', '#6fae3c', 6) + dot(0, 22, 24, '#e8304f') + dot(-8, 14, 6, '#ff9aab'),
);

const filling = drawing(() => dot(0, 0, 50, '#7a2f2a') + dot(-14, 14, 14, '#a8524a') + dot(20, -12, 9, '#e8c98a'));
/**
 * Takes the place of the basin on the table once step 11 is done, and can then be dragged. It is
 * gone after step 21, together with the full plate, because the pastry drawn in `doughRoot`
 * replaces both.
 */
const FULL_BASIN = collage(['basin', 0, -30, 160], [dough, 0, 30, 120]);
const FULL_PLATE = collage(['plate', 0, -30, 150], [filling, 0, 10, 84]);

/** Grandma's measure. */
const SOME = noted('icon:spoon', '适量');
/**
 * The string is drawn first, so the paper covers its lower end and it seems to come from behind.
 * The writing keeps 10 from the sides and 6 from top and bottom of the 100 by 48 paper.
 */
const slip = drawing(
  () =>
    line('20,6 12,-26', '#b3343f', 4) + rect(0, 0, 100, 48, '#ffffff', 10) + written('适量', 10, 6, 80, 36, '#b3343f'),
);
/**
 * The spoon lies on its side with the tag hanging below it. The baker holds it up at the end, when
 * Grandma explains how much "some" is.
 */
const held = collage([slip, 19, -46, 84], ['icon:spoon', 0, 0, 110, -90]);

/**
 * One person for the opening view, the first page and the game, so her looks and acts are set
 * once. The key `after_win2` ties the spoon in her hand to the line `win2`; renaming that line
 * would leave her hand empty. Her mood turns to shock at the ribbon, and to fright when the game
 * is won.
 */
const baker = person('girl', {
  hair: 'bun',
  wears: 'chef',
  mood: 'happy',
  slots: { hat: { look: 'chefHat' }, after_win2: { icon: held, at: 'handRight', size: 130, dx: 45, hidden } },
  acts: {
    while_each: { motion: 'still', mood: 'joy' },
    at_24: { motion: 'still', mood: 'shocked' },
    at_win: { motion: 'scared', mood: 'scared' },
  },
});
const grandma = person('oldWoman', { mood: 'happy' });

/**
 * A function, because the first page and the game each need a group of their own. The phone is 230
 * high and centred on 0, so its lower edge at -115 rests on the shelf, whose top is at -113. The
 * bubble `talk2` finds its speaker by the key `face`, so that name has to stay.
 */
const call = () =>
  group(
    {
      shelf: picture(
        drawing(() => rect(-110, 0, 220, 18, '#b07a4a', 6)),
        { at: [0, -122] },
      ),
      phone: picture(drawProp('phone', { chat: [] }), { size: [190, 230] }),
      face: picture(portrait(grandma), { size: 140 }),
    },
    { at: [250, 60] },
  );
/** All that comes of it, in one piece. */
const pastry = (place: Place) =>
  group(
    {
      after_21: picture(dough, { stands: [0, 0], hidden, has: [breathes] }),
      after_21b: picture(bits, { stands: [0, 0], hidden }),
      after_22: picture('steamer', { stands: [0, -128 + 256], size: 110, hidden }),
      after_23: group(
        {
          one: picture(earring, { at: [-76, 90], size: 40 }),
          other: picture(earring, { at: [98, 62], size: 42 }),
        },
        { hidden },
      ),
      after_24: picture('icon:ribbon', { at: [-50, 12], size: 48, hidden }),
    },
    place,
  );

/**
 * Two strands run side by side: basin 1, then 2 to 6 in any order, then 7 to 11; plate 12, then 13
 * to 18 in any order, then 19 and 20. They meet in 21, where either vessel may be dragged onto the
 * other. Steps go by id, not by position: 18 stands near the end of the list, yet 19 waits for it.
 * The ribbon, 24, waits for nothing, so it can be tied too early and lose the game; `warn_ribbon`
 * speaks of that. A `no_` line is worded for a step still missing, a `not_` line for one tried too
 * soon.
 */
export default toolJobScene({
  id: 28216,
  name: '手工点心铺',
  title: '照奶奶的方子做点心',
  loses: { at: 'end', tells: 'last' },
  levelType: '搞笑',
  warns: true,
  view: {
    at: [0, -120],
    width: 740,
    of: {
      kitchen: picture(backdrop('kitchen')),
      cook: figure(baker, { at: [-235, -345], scale: 0.86 }),
      lump: picture(dough, { stands: [80, -290], scale: 1.5 }),
    },
  },
  bubbles: {
    talk1: { at: [-235, 30], who: 'baker' },
    talk2: { at: [215, 140], who: 'face', tail: 'right', voice: 'oldWoman' },
  },
  lines: {
    warn_ribbon: ['talk2', '丝带一系就寄走了，都弄好没'],
    not_7: ['talk1', '料没齐，打空气呀'],
    not_9: ['talk1', '勺子是搅粉的，粉还没下呢'],
    not_11: ['talk1', '面得先睡一觉，才能动刀'],
    not_19: ['talk1', '馅料没放齐，先别裹粉'],
    not_22: ['talk1', '面和馅还没见面，蒸啥呀'],
    not_23: ['talk1', '还没蒸呢，樱桃等等'],
    wish_2: ['talk2', '一磕就流黄的那个，先来'],
    wish_3: ['talk2', '你爷爷偷往粥里撒的那袋'],
    wish_4: ['talk2', '喝完汽水那一下，也来点'],
    wish_5: ['talk2', '熊最爱偷的那罐，也来点'],
    wish_7: ['talk2', '五样都下去了，还各躺各的'],
    wish_8: ['talk2', '你妈减肥，见了就绕道那袋'],
    wish_10: ['talk2', '面也怕着凉，给它盖盖'],
    wish_14: ['talk2', '长得像脑子那个，你多吃'],
    wish_15: ['talk2', '皱得像我的那个，最甜'],
    wish_16: ['talk2', '松鼠藏的那个，别问它要'],
    start: ['talk1', '奶奶，方子上全写着适量'],
    start2: ['talk2', '对，适量，它跟了我五十年'],
    no_1: ['talk1', '盆还没上桌，急啥'],
    no_7: ['talk1', '还没打匀，先别让它发胖'],
    no_8: ['talk1', '全是汤，醒啥呀，醒我吗'],
    no_12: ['talk1', '馅得先有个盘子躺'],
    no_18: ['talk1', '椰丝还没放呢'],
    no_20: ['talk1', '馅还没揉圆呢'],
    no_9: ['talk1', '粉和蛋还没见过面，搅搅'],
    no_13: ['talk1', '红豆都没放，包空气呀'],
    no_19: ['talk1', '没裹粉，揉一下粘一手'],
    no_21: ['talk1', '面和馅还没见面呢'],
    no_22: ['talk1', '还是生的，没上笼'],
    no_23: ['talk2', '樱桃呢，就一对你也忘'],
    lose: ['talk2', '适量的记性，随你爷爷'],
    win: ['talk1', '奶奶，适量到底是多少'],
    win2: ['talk2', '一勺呀，它不是挂着牌吗'],
  },
  vain: {
    board: { fullPlate: 'no_21' },
    brought: [
      ['talk1', '放桌上，我不是面'],
      ['talk2', '你看着办，适量'],
    ],
    else: ['talk2', '你看着办，适量'],
  },
  tools: {
    basin: ['basin', '大盆'],
    egg: ['icon:egg', '鸡蛋'],
    sugar: [drawProp('sack'), '招蚂蚁的粉'],
    soda: [drawProp('sack'), '打嗝的粉'],
    honey: ['icon:honey-pot', '蜂蜜'],
    oil: ['oilBottle', '油'],
    beater: ['whisk', '打蛋器'],
    flour: [drawProp('sack'), '会发胖的粉'],
    spoon: [SOME, '勺子'],
    film: ['clingFilm', '保鲜膜'],
    knife: ['icon:kitchen-knife', '刀'],
    plate: ['plate', '盘子'],
    beans: ['icon:beans', '红豆'],
    walnut: ['walnut', '核桃'],
    raisins: [raisins, '葡萄干'],
    chestnut: ['icon:chestnut', '栗子'],
    peanut: ['icon:peanuts', '花生'],
    cherry: ['icon:cherries', '樱桃'],
    rice: [drawProp('sack'), '粘牙的粉'],
    hand: ['icon:raised-hand', '手'],
    steamer: ['steamer', '蒸笼'],
    coconut: [drawProp('sack', { show: 'coconut' }), '椰丝'],
    ribbon: ['icon:ribbon', '丝带'],
  },
  places: { board: '案板' },
  last: 24,
  things: {
    fullBasin: { what: FULL_BASIN, at: [-108, -204], size: 150, behind: 11 },
    fullPlate: { what: FULL_PLATE, at: [215, -212], size: 140, behind: 20 },
  },
  page0: {
    after_7b: picture(splashes, { at: [0, 590], hidden }),
    call: call(),
    pastry: pastry({ at: [130, -620], scale: 1.8 }),
    baker: figure(baker, LEFT),
  },
  steps: [
    { id: 1, takes: 'basin', onto: 'board', says: ['talk1', '适量的盆，那就最大的'] },
    { id: 2, takes: 'egg', onto: 'board', works: 'hit', after: 1, says: ['talk1', '鸡蛋适量，冰箱空了'] },
    { id: 3, takes: 'sugar', onto: 'board', works: 'pour', after: 1, says: ['talk2', '糖嘛，你觉得甜就行'] },
    { id: 4, takes: 'soda', onto: 'board', works: 'pour', after: 1, says: ['talk1', '这个适量，一袋刚好'] },
    { id: 5, takes: 'honey', onto: 'board', works: 'pour', after: 1, says: ['talk1', '蜂蜜适量，罐子见底了'] },
    {
      id: 6,
      takes: 'oil',
      onto: 'board',
      works: 'pour',
      after: 1,
      says: ['talk2', '倒到你爷爷说够，他不在，你接着倒'],
    },
    {
      id: 7,
      takes: 'beater',
      onto: 'board',
      works: 'shake',
      after: [2, 3, 4, 5, 6],
      says: ['talk1', '打匀了，天花板也匀了'],
    },
    { id: 8, takes: 'flour', onto: 'board', works: 'pour', after: 7, says: ['talk1', '这个适量，奶奶我看不见你了'] },
    { id: 9, takes: 'spoon', onto: 'board', works: 'rub', after: 8, says: ['talk1', '勺子站住了，我先松手'] },
    { id: 10, takes: 'film', onto: 'board', after: 9, says: ['talk2', '让它睡会儿，适量'] },
    { id: 11, takes: 'knife', onto: 'board', works: 'hit', after: 10, says: ['talk1', '切一刀，它长回来了，先放边上'] },
    { id: 12, takes: 'plate', onto: 'board', says: ['talk1', '适量的盘子，也挑最大的'] },
    {
      id: 13,
      takes: 'beans',
      onto: 'board',
      works: 'pour',
      after: 12,
      says: ['talk1', '红豆适量，送相思'],
    },
    {
      id: 14,
      takes: 'walnut',
      onto: 'board',
      works: 'pour',
      after: 12,
      says: ['talk2', '补脑，多吃点，你需要'],
    },
    {
      id: 15,
      takes: 'raisins',
      onto: 'board',
      works: 'pour',
      after: 12,
      says: ['talk1', '葡萄干适量，整个夏天都在这儿'],
    },
    { id: 16, takes: 'chestnut', onto: 'board', works: 'pour', after: 12, says: ['talk1', '栗子适量，松鼠该报警了'] },
    {
      id: 17,
      takes: 'peanut',
      onto: 'board',
      works: 'pour',
      after: 12,
      says: ['talk1', '花生适量，爷爷没下酒菜了'],
    },
    {
      id: 19,
      takes: 'rice',
      onto: 'board',
      works: 'pour',
      after: [13, 14, 15, 16, 17, 18],
      says: ['talk1', '不粘手了，开始粘人了'],
    },
    {
      id: 20,
      takes: 'hand',
      onto: 'board',
      works: 'rub',
      after: 19,
      says: ['talk1', '馅揉圆了，就等面了'],
    },
    {
      id: 21,
      takes: ['fullPlate', 'fullBasin'],
      onto: ['fullBasin', 'fullPlate'],
      after: [11, 20],
      ends: ['fullBasin', 'fullPlate'],
      tips: '拖动盘子到面盆',
      says: ['talk1', '面把馅吃了，还舔了舔嘴'],
    },
    {
      id: 22,
      takes: 'steamer',
      onto: 'board',
      works: 'shake',
      after: 21,
      says: ['talk1', '笼子扣头上，帽子有了，耳环呢'],
    },
    { id: 23, takes: 'cherry', onto: 'board', after: 22, says: ['talk2', '樱桃就一对，这个我说死了'] },
    {
      id: 18,
      takes: 'coconut',
      onto: 'board',
      works: 'shake',
      after: 12,
      says: ['talk1', '椰丝适量，下雪了'],
    },
    { id: 24, takes: 'ribbon', onto: 'board', says: ['talk1', '打包，丝带不够长'] },
  ],
  game: {
    shop: picture(backdrop('kitchen')),
    after_7: picture(splashes, { at: [0, 590], hidden }),
    table: picture('table', { stands: [52, -352], size: [480, 90] }),
    basinRoot: group(
      {
        from1to11: picture('basin', { stands: [0, -6], size: 230, hidden }),
        from2to8: picture(batter, { at: [0, 74], size: 190, hidden }),
        from3to7: picture(heap, { at: [-52, 84], size: 56, hidden }),
        from4to7: picture(heap, { at: [52, 84], size: 56, hidden }),
        from5to7: picture(blot('#b5651d'), { at: [-20, 66], size: 54, hidden }),
        from6to7: picture(blot('#fff27a'), { at: [28, 66], size: 54, hidden }),
        batter: group(
          {
            from9to11: group(
              {
                stuck: picture('icon:spoon', { size: 130, angle: 160 }),
                slip: picture(slip, { at: [-28, 36] }),
              },
              { at: [50, 150], hidden },
            ),
            from8to11: picture(dough, { stands: [0, 0], hidden, has: [breathes] }),
            from10to11: picture(film, { stands: [0, 0], opacity: 110, hidden }),
          },
          { at: [0, 60], scale: 0.5 },
        ),
      },
      { at: [70, -262] },
    ),
    dishRoot: group(
      {
        from12to20: picture('plate', { stands: [0, -6], size: 260, hidden }),
        before_20: group(
          {
            after_13: picture('icon:beans', { at: [-80, 0], size: 66, hidden }),
            after_14: picture('walnut', { at: [-30, 16], size: 60, hidden }),
            after_15: picture(raisins, { at: [22, 14], size: 66, hidden }),
            after_16: picture('icon:chestnut', { at: [76, 4], size: 60, hidden }),
            after_17: picture('icon:peanuts', { at: [-50, -22], size: 60, hidden }),
            after_18: picture(shreds, { at: [36, -14], size: 90, hidden }),
            after_19: picture('puff', { at: [0, 10], size: 200, hidden }),
          },
          { at: [0, 47] },
        ),
      },
      { at: [70, -262] },
    ),
    doughRoot: group(
      {
        lump: pastry({ scale: 0.5 }),
      },
      { at: [70, -262] },
    ),
    baker: figure(baker, { at: [-235, -345], scale: 0.86 }),
    call: call(),
    while_8: picture('puff', { at: [215, 60], size: 320, hidden }),
    board: area([400, 330], { at: [70, -170] }),
  },
});
