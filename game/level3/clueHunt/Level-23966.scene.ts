// A round pink face looks in at a window on the twelfth floor. The neighbour upstairs bought a pig that would never grow.

import { rect } from '../../../art/draw.ts';
import { animal, drawing, drawProp, moving, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, portrait, words } from '../../../workshop/kit/index.ts';
import { clue, clueHunt } from './clueHunt.scene.ts';

/**
 * She is on stage in scene 1 only, as `girl1`, at the far left so that the window with its nose
 * print and hook stays free. The teller is the same kind of person, 'woman', since it is she who
 * tells the story.
 */
const girl = person('woman', {
  wears: 'pyjamas',
  hair: 'bun',
  mood: 'scared',
  acts: { animation: { motion: 'scared', mood: 'scared' } },
});
/**
 * Two figures share him and differ in how they begin. `neighbour2` on the balcony starts with
 * `lie`, talking smugly while he claims to live alone; `neighbour4` in the bathroom names no
 * starting act. The name `lie` is repeated in that figure's `starts`, so rename both together.
 */
const neighbour = person('athlete', {
  wears: 'casual',
  mood: 'smug',
  acts: { lie: { motion: 'talk', mood: 'smug' }, animation: { motion: 'think', mood: 'worried' } },
});
/**
 * The mood is given twice, once to the animal and once to its act, so that the two cannot
 * disagree. `motion` is 'talk' unless the caller says otherwise: `pig('hungry')` talks behind the
 * sofa, while `pig('shocked', 'still')` holds its pose as `piglook`. Calls with one mood give
 * matching pigs, and two clues rely on that: `baby` is a portrait of the hungry pig and belongs to
 * `pigface`, and `tail` is a portrait of the loving one and belongs to `bloodsp`.
 */
const pig = (mood: 'happy' | 'shocked' | 'hungry' | 'love', motion: 'talk' | 'still' | 'eat' = 'talk') =>
  animal('pig', { mood, acts: { animation: { motion, mood } } });
/** The house wall behind his balcony. */
const wall = drawing(
  () => rect(-250, -1100, 500, 1100, '#dcb9a6') + rect(238, -1100, 12, 1100, '#c79f8b'),
  () => ({ x: -250, y: -1100, width: 500, height: 1100 }),
);
/** A room as it is seen from outside. */
const indoors = drawing(
  () => rect(-105, -250, 210, 250, '#6b5878') + rect(-105, -60, 210, 60, '#54455f'),
  () => ({ x: -105, y: -250, width: 210, height: 250 }),
);
/**
 * Drawn once as `pot3` in the room and used again as the picture of the `soup` clue, which is
 * marked `unseen` because the pot is already there to look at. The clue's area of 200 by 130 is
 * set over the pot by hand, and `lid` lies above both. All three have x 110, so they must move
 * together, or the lid no longer covers what the player is meant to uncover.
 */
const pot = drawProp('pot', { open: 1, full: 1 });
/**
 * Both halves of the tub stand 17 units below this, at [195, -362], with the same scale, so they
 * join into one. Between them in the list come the pig and then the red water, so that the pig
 * sits inside the tub, behind its front wall. The pig, the water and the `tail` clue take only the
 * x from here; their heights, -300, -158 and -70, are written out. A change of x therefore carries
 * everything along, but a change of y moves just the two halves.
 */
const TUB = [195, -345] as const;
/**
 * Used where a wrong answer ends with the pig on top of the player, in scenes 1, 3 and 4. Scene 2
 * has its own text, because there the player ends up carrying cabbages instead.
 */
const SAT_ON = '您被猪坐住了，是否复活';

/**
 * Several clues lie under something that must go first. The shut window shares place, scale and
 * tint with the open `sash`, so a swipe seems to slide it and uncovers the radio; the towel lies
 * exactly on the dress, both at [20, 75]. In scene 3 seven clues can be found before `baby`, the
 * number its hint names. `handphone` waits at y -1000, far below the rest of the bathroom, with
 * `changepic` inside it at opacity 0. The key in `closes` is also a key in `lines`, so the two
 * have to be renamed together.
 */
export default clueHunt({
  id: 23966,
  name: '窗外有张脸',
  levelType: '找茬',
  closes: '3135_33',
  view: { at: [0, 112], width: 745 },
  TimerNum: 300,
  teller: 'woman',
  lines: { '3135_33': ['', '卖家回了：亲，它还小，再养养', 3] },
  sounds: { splash: { sound: 'splash' } },
  vain: { soup: ['', '锅盖还盖着，尝不出咸淡'] },
  scenes: {
    1: {
      title: '查查窗外的脸',
      opens: ['我家住十二楼\n半夜窗外有张大脸看我', 3],
      picture: {
        bedroom: picture(backdrop('bedroom', 'night')),
        rope1: picture(drawProp('rope', { length: 268 }), { stands: [191, 298], scale: 0.5 }),
        girl1: figure(girl, { at: [-230, -420] }),
      },
      clues: {
        glass: clue(
          'icon:pig-nose',
          { at: [105, 230], size: 84 },
          '印子',
          '玻璃上印着个鼻子，两个孔，挺圆',
          '点击窗户上的印子',
        ),
        hook: clue(
          'icon:hook',
          { at: [205, 265], size: 76 },
          '钩子',
          '窗外挂着个钩子，从楼上放下来的',
          '点击窗户外面的钩子',
        ),
        apple: clue(
          'icon:red-apple',
          { at: [60, -200], size: 84 },
          '苹果',
          '睡前床边有一堆苹果，现在就剩一个',
          '点击床边的苹果',
        ),
        snore: clue(
          'icon:speaker-high-volume',
          { at: [-40, 320], size: 84 },
          '声音',
          '楼上打呼噜，整栋楼跟着震',
          '点击天花板下的声音',
        ),
      },
      question: {
        asks: '十二楼的窗外，它怎么来的',
        right: '从楼上吊下来',
        wrong: '自己爬上来',
        answer: '你见过谁长成这样还会爬墙',
        revive: SAT_ON,
      },
    },
    2: {
      title: '看看楼上的阳台',
      opens: ['楼上大哥说他一个人住\n就是饭量有点大', 3],
      picture: {
        balcony: picture(backdrop('rooftop', 'evening')),
        wall2: picture(wall, { stands: [-125, -238] }),
        neighbour2: figure(neighbour, { at: [255, -445], scale: 0.9, starts: 'lie' }),
        window_open: group(
          {
            sash: picture(drawProp('window', { open: 1 }), { stands: [-110, 6], scale: 1.1, tint: '#ffd2b3' }),
            dusk: picture(indoors, { stands: [-110, 26], scale: 1.1 }),
          },
          { hidden: true },
        ),
      },
      clues: {
        bowl: clue(
          'bowl',
          { stands: [85, -443], scale: 1.6 },
          '饭碗',
          '大哥说这是他的碗，洗脸盆那么大',
          '点击地上的大碗',
        ),
        rope: clue('rope', { at: [-150, -404], size: 100 }, '绳子', '绳子能吊四百斤，他说晾袜子用', '点击地上的绳子'),
        cabbage: clue(
          'icon:leafy-green',
          { at: [-285, -400], size: 120 },
          '白菜',
          '白菜一天一车，大哥说他在减肥',
          '点击左下角的白菜',
        ),
        inside: clue(
          'icon:radio',
          { at: [-110, 150], size: 110, hidden: true },
          '收音机',
          '收音机没插电，屋里照样有人哼哼',
          '右滑窗户，|点击窗户里的收音机',
        ),
        leash: clue(
          'icon:scarf',
          { at: [-45, -395], size: 96 },
          '围脖',
          '围脖一圈一米二，大哥脖子没这么粗',
          '点击大碗旁边的围脖',
        ),
      },
      above: { window_close: picture('window', { stands: [-110, 6], scale: 1.1, tint: '#ffd2b3' }) },
      question: {
        asks: '大哥说他一个人住，你信吗',
        right: '不信',
        wrong: '信',
        answer: '大哥说：信我就对了，来，帮我把这车白菜搬上来',
        notice: true,
        revive: '您搬白菜搬到天亮了，是否复活',
      },
    },
    3: {
      title: '搜查大哥的客厅',
      opens: ['大哥下楼买菜去了\n走的时候叫了声宝贝乖', 3],
      picture: {
        living: picture(backdrop('livingRoom')),
        pigface: figure(pig('hungry'), { at: [35, -205], scale: 0.85, hidden: true }),
        sofa3: picture('sofa', { stands: [20, -243], scale: 1.12 }),
        basket3: picture(drawProp('carton', { open: 1, inside: ['baby-bottle'] }), {
          stands: [-250, -424],
          scale: 1.05,
          hidden: true,
        }),
        pot3: picture(pot, { stands: [110, -457], scale: 1.5 }),
        piglook: figure(pig('shocked', 'still'), { at: [40, -590], scale: 1.5, hidden: true }),
      },
      clues: {
        bottle: clue(
          'icon:baby-bottle',
          { at: [-250, -275], size: 96, unseen: true, hidden: true },
          '奶瓶',
          '箱子里有个奶瓶，奶嘴咬扁了',
          '点击箱盖，再|点击奶瓶',
        ),
        sofa: clue(
          'sofa',
          { at: [20, -140], size: [380, 170], unseen: true },
          '沙发',
          '沙发弹簧全断了，一坐就陷到地板',
          '点击沙发',
        ),
        chart: clue(
          'icon:chart-increasing',
          { at: [165, 66], size: 88 },
          '身高表',
          '墙上画着身高表，长的全是宽',
          '点击墙上的表',
        ),
        photo: clue(
          drawProp('photo', { show: 'pig' }),
          { at: [270, 110], size: 96 },
          '合影',
          '合影上大哥抱着个粉球，去年还抱得动',
          '点击墙上的合影',
        ),
        soup: clue(
          pot,
          { at: [110, -390], size: [200, 130], unseen: true },
          '猪食',
          '锅里的饭没放盐，大哥说他口味淡',
          '拖开锅盖，|点击锅里',
        ),
        brush: clue(
          'scrubBrush',
          { at: [255, -400], size: 100 },
          '刷子',
          '刷子上刻着：宝贝专用，别刷锅',
          '点击右下角的刷子',
        ),
        ad: clue(
          'icon:receipt',
          { at: [-60, -404], angle: 12, size: 90 },
          '小票',
          '小票写着：迷你猪，长不大，假一赔十',
          '点击地上的小票',
        ),
        baby: clue(
          portrait(pig('hungry')),
          { at: [35, 10], size: 180, unseen: true, of: 'pigface', hidden: true },
          '宝贝',
          '沙发后面伸出个头，它好像饿了',
          '找齐七条线索，|点击沙发后面的宝贝',
        ),
      },
      above: {
        boxclose: picture('carton', { stands: [-250, -423], scale: 1.05 }),
        lid: picture('lid', { at: [110, -310], size: 170 }),
      },
      question: {
        asks: '被它发现了，怎么办',
        right: '先给个苹果',
        wrong: '喊救命',
        answer: '它以为你叫它开饭呢',
        revive: SAT_ON,
      },
    },
    4: {
      title: '看看浴室里的红水',
      opens: ['浴室里哗啦哗啦\n水是红的', 3],
      picture: {
        bath: picture(backdrop('bathroom')),
        neighbour4: figure(neighbour, { at: [-270, -430], scale: 0.95 }),
        tubBack: picture(drawProp('bathtub', { part: 'back' }), { stands: [TUB[0], TUB[1] - 17], scale: 1.1 }),
        bloodsp: figure(pig('love', 'still'), { at: [TUB[0], -300], scale: 0.95, hidden: true }),
        bloodwater: picture(drawProp('puddle', { color: 'red' }), { at: [TUB[0], -158], size: [300, 70] }),
        tubFront: picture(drawProp('bathtub', { part: 'front' }), { stands: [TUB[0], TUB[1] - 17], scale: 1.1 }),
      },
      clues: {
        socks: clue(
          'redSocks',
          { at: [30, -395], size: 104 },
          '红袜子',
          '本命年的红袜子，一泡水就掉色',
          '点击地上的红袜子',
        ),
        duck: clue(
          'rubberDuck',
          { at: [140, -412], size: [118, 72] },
          '小黄鸭',
          '小黄鸭坐扁了，表情挺安详',
          '点击小黄鸭',
        ),
        dress: clue(
          'icon:dress',
          { at: [20, 75], size: [176, 130] },
          '公主裙',
          '公主裙是加宽的，还绣了小名',
          '拖开粉毛巾，|点击公主裙',
        ),
        scale: clue(
          'scales',
          { stands: [-90, -443], scale: 0.9 },
          '体重秤',
          '秤被大哥调过，怎么站都是三斤',
          '点击地上的体重秤',
        ),
        soap: clue(
          'pumpBottle',
          { stands: [-125, 48], size: 70 },
          '沐浴露',
          '沐浴露一次一瓶，大哥自己用肥皂头',
          '点击洗手台上的沐浴露',
        ),
        tail: clue(
          portrait(pig('love')),
          { at: [TUB[0], -70], size: 170, unseen: true, of: 'bloodsp', hidden: true },
          '泡澡的',
          '泡澡的就是窗外那张脸，洗得挺香',
          '点击红水，再|点击泡澡的',
        ),
        lift: clue(
          'icon:hook',
          { at: [310, 130], size: 90 },
          '吊钩',
          '电梯不让宠物坐，大哥只好走窗户',
          '点击墙上的吊钩',
        ),
        name: clue(
          'icon:label',
          { at: [-200, 190], size: 96 },
          '名牌',
          '名牌写着：小瘦，三百二十斤',
          '点击左边墙上的名牌',
        ),
      },
      above: {
        pigcloth: picture(drawProp('towel', { color: 'pink' }), { at: [20, 75], size: 170 }),
        handphone: picture(
          drawProp('phone', { chat: [1, -1], high: 760 }),
          { at: [0, -1000], size: 400 },
          {
            asked: words('它都三百\n二十斤了', { letters: 30, lineHeight: 36 }, { at: [19, 191] }),
            answered: words('亲，它还小\n再养养', { letters: 30, lineHeight: 36 }, { at: [8, 78] }),
            changepic: picture(portrait(pig('love')), { at: [40, -70], size: 210, opacity: 0 }),
          },
        ),
      },
      question: {
        asks: '窗外那张脸到底是谁',
        right: '长不大的迷你猪',
        wrong: '大哥的女朋友',
        answer: '她听见了，还挺高兴\n要亲你一口',
        revive: SAT_ON,
      },
    },
  },
  wrong: { pigkill: figure(pig('happy'), { at: [0, -560], scale: 1.5, hidden: true }) },
  kill: figure(moving({ pig: 'pig' }, { animation: 'strike' }), { at: [-50, -280], scale: 2.2, loop: false }),
});
