// The office party wants a dragon princess, and a costume costs eight hundred. So a girl wears
// her household, tier by tier, and brings the sea. Twelve things to wear, and then the sea.

import { animal, drawProp, person, type Recipe } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { fur, tiers } from './dressUp.scene.ts';
import { propBoxScene } from './propBox.scene.ts';

/**
 * Lets a group or picture be marked by writing just hidden. The after_ parts below start that way,
 * so that nothing gives away a change before it has happened.
 */
const hidden = true;
/**
 * Height of the upper row of loose things, which holds the mop, the curtains, the tablecloth and
 * the towel. They stand about 100 apart, from -325 to -20, so a fifth one needs room on the right.
 */
const ROW = -510;
/**
 * Height of the lower row, from the rubbish bag to the hammer. It lies 105 below ROW, which is
 * more than the largest size used in either row, 100. Bringing the two closer, or enlarging a
 * thing, may make neighbours overlap.
 */
const SHELF = -615;
/**
 * Builds her in both states from one recipe: girl() is the plain one in play, girl(true) the
 * finished one for the view and the winning page. Keys follow the step ids, so 2 is the red scarf
 * of step 2 and 11 the cling film of step 11. Steps 1 and 10 change her head and stand outside
 * tiers. Her own hair is 'none' because before_1 and after_1 supply it, with opposite hidden
 * flags, so one shows at a time. The mop starts hidden in both states, until at_win2 or at_win3
 * shows it.
 */
const girl = (isDressed = false) =>
  person('woman', {
    wears: 'tshirt',
    color: 'white',
    hair: 'none',
    mood: isDressed ? 'joy' : 'worried',
    slots: {
      before_1: { hair: 'bob', color: 'brown', hidden: isDressed },
      after_1: { hair: 'wavy', color: 'white', hidden: !isDressed },
      shorts: { wear: 'shorts', color: 'grey' },
      ...tiers(
        {
          2: [10, 'red'],
          3: [8, 'pink'],
          4: [9, 'cream'],
          5: [7, 'sky'],
          6: [6, 'black'],
          7: [5, 'plum'],
          8: [4, 'grey'],
          9: [3, 'brown'],
          11: [1, '#cfeef7'],
          12: [2, 'orange'],
        },
        isDressed,
      ),
      after_10: { look: 'antlersHat', hidden: !isDressed },
      mop: { icon: 'draw:mop', at: 'handRight', size: 200, hidden: true },
    },
    acts: {
      while: { motion: 'happy', mood: 'joy' },
      at_win2: { motion: 'still', mood: 'joy', shows: ['mop'] },
      at_win3: { motion: 'still', mood: 'shocked', shows: ['mop'] },
    },
  });
/**
 * The slots are a parameter because he wears his scarf in play alone: there he gets weidou, while
 * the view and the winning page call dog() and show him without it, the girl having it by then.
 * The slot has the same name as the thing taken in step 2, which is marked worn, so the two names
 * must change together. His acts follow the same naming: at_2 for losing the scarf, at_jiandao for
 * being shorn.
 */
const dog = (slots: Recipe['slots'] = {}) =>
  animal('dog', {
    mood: 'happy',
    slots,
    acts: { at_2: { motion: 'scared', mood: 'shy' }, at_jiandao: { motion: 'shake', mood: 'cold' } },
  });
/**
 * His blanket is a slot called beizi, like the thing of step 7, and without_beizi is the act that
 * goes with its absence. Renaming one means renaming all three. The plum colour matters as well,
 * since the hint for step 7 speaks of somebody wrapped in a purple cloud. He stands in the group
 * after_men, which is hidden at first, so the door has to be opened before he can be seen.
 */
const brother = person('man', {
  wears: 'pyjamas',
  color: 'yellow',
  hair: 'messy',
  mood: 'asleep',
  slots: { beizi: { look: 'blanket', color: 'plum' } },
  acts: {
    animation: { motion: 'sleep', mood: 'asleep' },
    without_beizi: { motion: 'still', mood: 'shocked' },
    at_7: { motion: 'shake', mood: 'cold' },
  },
});

/**
 * What lies behind what sets the order of play. The door hides beizi; chouti2 hides jiandao, whose
 * use on the dog gives goumao; chouti1 hides juzi, whose use on shuzhi gives jiao. Since shuzhi
 * sits inside after_shu, the tree must be pulled up first. Places in that group are relative: the
 * tree stands at 35 within a group at -130, which makes -95, so it has risen 80 from the -175 of
 * shu. After sawing, after_juzi puts it back at -175 and shows a shut nightstand. Step 13 names
 * all twelve others in after.
 */
export default propBoxScene({
  id: 30283,
  name: '狗子帮我打扮',
  title: '把女孩打扮成龙女',
  loses: {},
  levelType: '变美',
  counts: 'bar',
  view: {
    at: [0, -60],
    width: 740,
    of: {
      room: picture(backdrop('room')),
      girl: figure(girl(true), { at: [-110, -460], scale: 1.06 }),
      dog: figure(dog(), { at: [210, -350], scale: 0.9 }),
    },
  },
  bubbles: {
    talk1: { at: [-35, 60], who: 'mainRole' },
    talk2: { at: [235, -282], who: 'gouSk', tail: 'right', voice: 'monster' },
    talk3: { at: [235, 60], who: 'nanSk', tail: 'right' },
  },
  lines: {
    start: ['talk1', '年会让我演龙女，租衣服要八百'],
    start2: ['talk2', '汪，家里有啥穿啥呗'],
    not_13: ['talk1', '别砸，我还没穿好呢'],
    win: ['', '年会一等奖，龙女'],
    win2: ['', '奖品，拖把一把'],
    win3: ['', '她家拖把，正在她头上'],
    wish_1: ['talk1', '龙女的头发，得一缕一缕的'],
    wish_9: ['talk1', '人家走红毯，都穿皮草'],
    wish_10: ['talk1', '龙头上，得有两根分叉的'],
    wish_2: ['talk1', '裙边要红的，最好还是热乎的'],
    wish_3: ['talk1', '来层粉的，风一吹会自己飘'],
    wish_4: ['talk1', '来层花边的，油滴上去也算花'],
    wish_5: ['talk1', '来层海水的颜色，还得吸水'],
    wish_6: ['talk1', '来层显瘦的，装啥都不露'],
    wish_7: ['talk2', '汪，里屋有人，裹着一朵紫云'],
    wish_8: ['talk1', '我要是能上头条，穿身上都行'],
    wish_11: ['talk1', '龙鳞会反光，吃剩的菜也会'],
    wish_12: ['talk1', '最外头那层，得防油'],
    wish_13: ['talk2', '汪，龙有了，海呢'],
    deep: ['talk2', '汪，角在树底下，先往上拔一拔'],
  },
  vain: {
    before_juzi: { shuzhi: ['talk1', '这角长在树上，抽屉里有锯没'] },
    before_shu: { shu: { juzi: 'deep' }, pot: { juzi: 'deep' } },
    gouSk: {
      tuoba: ['talk2', '汪，我浑身是毛，她才缺'],
      chuizi: ['talk2', '汪，别敲我，鱼在那边'],
      juzi: ['talk2', '汪，别锯我，我不是木头'],
      baozhi: ['talk2', '汪，这个我只会叼，不会穿'],
      brought: ['talk2', '汪，我不上台，给她'],
      else: ['talk2', '汪，看我没用，看她身上缺啥'],
    },
    mainRole: {
      jiandao: ['talk1', '别剪我，谁的皮草剪谁'],
      juzi: ['talk1', '我头上还没长角，树底下有'],
      chuizi: ['talk1', '我是龙女，不是钉子'],
      brought: ['talk1', '这个穿不上，扎得慌'],
      else: ['talk1', '家里有啥，都往我身上穿'],
    },
    after_wish_13: { mainRole: ['talk1', '我穿好了，就差一片海'], gouSk: 'wish_13' },
    jiandao: ['talk1', '剪刀剪毛的，家里谁毛最多'],
    juzi: ['talk1', '锯子找木头去，我头上还空着'],
    before_wish_13: { chuizi: ['talk1', '锤子先放下，等我穿好了再说'] },
    chuizi: ['talk1', '敲这儿没用，又敲不出海来'],
    brought: ['talk1', '给我呀，我身上还有地方'],
  },
  openers: {
    men: { by: 'right', was: 'door', stands: [290, -236], size: 365 },
    chouti1: {
      by: 'tap',
      was: 'nightstand',
      now: drawProp('nightstand', { open: 1 }),
      stands: [-325, -238],
      size: 105,
    },
    chouti2: {
      by: 'tap',
      was: 'nightstand',
      now: drawProp('nightstand', { open: 1 }),
      stands: [-215, -238],
      size: 105,
    },
    jiandao: {
      by: 'carry',
      was: 'icon:scissors',
      at: [-215, -180],
      size: 80,
      behind: 'chouti2',
      onto: 'shenshang',
      works: 'rub',
      says: ['talk2', '汪，就剪一点点'],
    },
    juzi: {
      by: 'carry',
      was: 'icon:carpentry-saw',
      at: [-325, -180],
      size: 89,
      behind: 'chouti1',
      onto: 'shuzhi',
    },
    shu: { by: 'up', was: 'tree', stands: [110, -175], size: 257 },
  },
  things: {
    tuoba: { what: 'mop', at: [-325, ROW], size: 100 },
    weidou: { what: 'icon:scarf', at: [235, -400], size: 80, worn: true },
    chuanglian: { what: drawProp('curtains', { color: 'pink' }), at: [-225, ROW], size: 90 },
    zhuobu: { what: drawProp('tablecloth', { color: 'cream' }), at: [-125, ROW], size: 90 },
    maojin: { what: 'towel', at: [-20, ROW], size: 84 },
    lajidai: { what: 'rubbishBag', at: [-325, SHELF], size: 84 },
    beizi: { what: 'quilt', at: [290, -170], size: 180, behind: 'men', worn: true },
    baozhi: { what: 'icon:newspaper', at: [-225, SHELF], size: 84 },
    goumao: { what: fur('#dba15d', '#bd7f3e'), at: [100, -445], size: 100, behind: 'jiandao' },
    jiao: { what: 'antler', at: [110, -130], size: 100, behind: 'juzi' },
    baoxianmo: { what: 'clingFilm', at: [-125, SHELF], size: 90 },
    weiqun: { what: 'apron', at: [-20, SHELF], size: 90 },
    chuizi: { what: 'icon:hammer', at: [90, SHELF], size: 90 },
  },
  steps: [
    { id: 1, tips: '拖动拖把给女孩', takes: 'tuoba', says: '头发有了，还能顺便拖地' },
    {
      id: 2,
      tips: '拖动狗的围巾给女孩',
      takes: 'weidou',
      says: '围巾当裙子，还是热乎的',
      next: '汪，我就这一件',
    },
    { id: 3, tips: '拖动窗帘给女孩', takes: 'chuanglian', says: '穿上窗帘，对面看不见我了' },
    { id: 4, tips: '拖动桌布给女孩', takes: 'zhuobu', says: '以后滴上油点，就当花纹吧' },
    { id: 5, tips: '拖动毛巾给女孩', takes: 'maojin', says: '毛巾别还我妈，就说丢了' },
    { id: 6, tips: '拖动垃圾袋给女孩', takes: 'lajidai', says: '黑色的，显瘦' },
    {
      id: 7,
      tips: '右滑打开门，|拖动被子给女孩',
      takes: 'beizi',
      says: '弟弟梦游呢，被子先借我',
      next: ['talk3', '我梦见下雪了'],
    },
    { id: 8, tips: '拖动报纸给女孩', takes: 'baozhi', says: '新闻都穿身上了' },
    { id: 9, tips: '点击右边的柜子，|拖动剪刀到狗，|拖动狗毛给女孩', takes: 'goumao', says: '真皮草，原主人还在旁边' },
    {
      id: 10,
      tips: '上滑桶里的树，点击左边的柜子，|拖动锯子到树枝，|拖动龙角给女孩',
      takes: 'jiao',
      says: '龙角有了，进门得蹲着',
    },
    { id: 11, tips: '拖动保鲜膜给女孩', takes: 'baoxianmo', says: '亮晶晶的，还能保鲜三天' },
    { id: 12, tips: '拖动围裙给女孩', takes: 'weiqun', says: '演完了，还能直接做饭' },
    {
      id: 13,
      tips: '拖动锤子到鱼缸',
      takes: 'chuizi',
      onto: 'yugang',
      works: 'hit',
      after: [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12],
      says: '龙女出海，楼下也出海',
    },
  ],
  pages: {
    win: {
      stage: picture(backdrop('stage')),
      girl: figure(girl(true), { at: [-40, -430], scale: 1.15 }),
      dog: figure(dog(), { at: [240, -430], scale: 0.75 }),
    },
  },
  room: {
    wall: picture(backdrop('room')),
    after_men: group(
      {
        open: picture(drawProp('door', { open: 1 }), { stands: [290, -236], size: 190 }),
        nanSk: figure(brother, { at: [290, -245], scale: 0.6 }),
      },
      { hidden },
    ),
    stand: picture('table', { stands: [-270, -133], size: 200 }),
  },
  game: {
    after_juzi: group(
      {
        shut: picture('nightstand', { stands: [-325, -238], size: 105 }),
        back: picture('tree', { stands: [110, -175], size: 200 }),
      },
      { hidden },
    ),
    after_jiandao: picture('nightstand', { stands: [-215, -238], size: 105, hidden }),
    yugang: group({ before_13: picture('fishTank', { size: 150 }) }, { at: [-270, 20], size: [170, 150] }),
    after_shu: group(
      {
        shuzhi: group(
          {
            before_juzi: group({
              tree: picture('tree', { stands: [0, 35], size: 200 }),
              root: picture('antler', { size: 100, angle: 180 }),
            }),
          },
          { at: [110, -130], size: [120, 210] },
        ),
      },
      { hidden },
    ),
    pot: picture('icon:bucket', { stands: [110, -240], size: 95 }),
    mainRole: figure(girl(), { at: [-40, -440], scale: 1 }),
    gouSk: figure(dog({ weidou: { look: 'scarf', color: 'red' } }), { at: [235, -530], scale: 0.75 }),
    shenshang: area([140, 100], { at: [235, -480] }), // below his face
    after_13: group(
      {
        shards: picture('shards', { stands: [-270, -38], size: 110 }),
        water: picture('flood', { at: [0, -560], size: [800, 420] }),
        fish: picture('icon:tropical-fish', { at: [-180, -470], size: 80 }),
        other: picture('fish', { at: [70, -560], size: 70 }),
      },
      { hidden },
    ),
  },
});
