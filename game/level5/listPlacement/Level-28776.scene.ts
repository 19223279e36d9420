// Their suitcase flew to the south pole, and the honeymoon goes on. A towel is a bikini, a scarf and an evening dress.
// Her husband is in none of the pictures, but for his finger: he takes them. In the end the mirror has him.

import { line, oval, rect, repeat } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { rolePagesScene } from './rolePages.scene.ts';
import { netOver, roundTray, snowyGround } from './things.scene.ts';

/** The last row of a theatre, far from any stage. */
const lastRow = drawing(
  () =>
    rect(-375, -900, 750, 1120, '#7b3149') +
    repeat(9, i => rect(i * 84 - 375, -900, 6, 1120, '#6a2840')) +
    rect(-375, 210, 750, 300, '#4a1d33') +
    repeat(
      5,
      i => rect(i * 150 - 366, 130, 132, 170, '#d8434f', 26) + rect(i * 150 - 372, 262, 144, 48, '#a92f42', 14),
    ) +
    rect(105, -42, 190, 84, '#f3dfb4', 10),
);
/** The front of her house, with the door left out. */
const houseFront = drawing(
  () =>
    rect(-10, -360, 385, 700, '#f0d3b0') +
    rect(-40, -384, 415, 40, '#c8745c', 8) +
    repeat(5, i => rect(-10, i * 130 - 300, 385, 5, '#e2bf97')) +
    rect(20, 326, 340, 26, '#b9a297', 6) +
    oval(330, -130, 16, 22, '#ffdf8e'),
);

/** His finger, in each of his pictures. */
const finger = drawing(
  () => oval(0, 0, 96, 54, '#e8966f') + oval(-58, -4, 28, 32, '#f9d3c0') + oval(-64, -8, 14, 18, '#fde8dd'),
);
/**
 * Builds an object with one entry, whose key comes from the page number, so it can be a page's
 * things by itself or be spread among others: taken(2, [372, 20], -10) gives { finger2: … }.
 * Numbers 1 to 7 are each used once, which keeps the seven fingers apart by name. The finger is
 * drawn around its own middle, 96 to either side with the nail on the left, so at x 372 it reaches
 * in to about 276 before turning, and the rest runs out past the right edge of a picture 750 wide.
 * The key is computed, so the compiler knows it only as a string and won't catch a wrong number.
 */
const taken = (place: number, at: readonly [number, number], angle = 0) => ({
  [`finger${place}`]: picture(finger, { at, angle }),
});
/** Whoever takes the picture is seen in it. */
const mirrored = group({
  glass: picture('mirror', { stands: [-285, -345], size: 160 }),
  husband: figure(person('clerk', { mood: 'happy', slots: { camera: { icon: 'camera', at: 'face', size: 130 } } }), {
    at: [-285, -292],
    scale: 0.36,
  }),
});

/** A pencil was in the lock. */
const scribble = drawing(() => line('-11,-13 11,-8 -11,-2 11,4 -11,9 10,14', '#3a3346', 7));
/** It opens when she has knocked, and has everything else. */
const opened = group({
  open: picture(drawProp('door', { open: 1 }), { stands: [205, -328], size: [190, 400] }),
  mum: figure(person('mother', { wears: 'pyjamas', mood: 'sleepy' }), { at: [205, -328], scale: 0.7 }),
});

/** Round her neck, over whatever she puts on. */
const scarf = drawing(
  () =>
    rect(8, -30, 28, 84, '#3f93dc', 6) +
    rect(8, 30, 28, 8, '#ffffff') +
    rect(-44, -46, 88, 30, '#5db4ff', 15) +
    rect(-30, -34, 60, 6, '#ffffff', 3),
);

/** A towel, from under the arms down. */
const wrapped = {
  wear: 'evening',
  color: 'sky',
  length: 0.5,
  flare: 8,
  sash: false,
  print: 'stripes',
  printColor: '#ffffff',
} as const;

/**
 * What stays the same about her on all seven pages and in the finale; a change here shows in every
 * one of them. It is spread first and the page's own keys follow, so a page wins wherever both
 * name the same thing: a mood added here would still give way to each page's mood. The pages add
 * what differs, such as bare feet on the mountain, sitting in the theatre or the wet look at home.
 * The const keeps 'woman', 'ponytail' and the rest as exact literals, where a plain object would
 * widen them to string and lose the check against the allowed names.
 */
const she = { role: 'woman', hair: 'ponytail', wears: 'sundress', color: 'orange' } as const;

/**
 * Seven pages of four gifts make 28, counted straight through: the pencil, second on the seventh
 * page, is 6 × 4 + 2 = 26. The things new_13, new_26_lock, raw_27 and new_28_him carry these
 * numbers, so moving a gift means renumbering them. A gift that comes back under the same name
 * uses its first card, as the win play lists: towels 5 and 19 are card 1, umbrellas 16 and 22 card
 * 2. The keys of almost are names of other gifts and must follow a renaming. The 5 in loses.at is
 * also the count the lose play hands to misgive.
 */
export default rolePagesScene({
  id: 28776,
  name: '下一幕穿什么',
  title: '没有行李，玩遍七个地方',
  levelType: '搞笑',
  loses: { at: 5, back: 'mistake' },
  besideIsFree: true,
  sensibleIsFree: true,
  asSteps: true,
  bubbles: {
    courier: { at: [190, 170], who: 'courierSk', tail: 'right' },
    she: { at: [-130, 170], who: 'sheSk' },
  },
  lines: {
    win: ['courier', '您的行李，刚从南极回来'],
    win2: ['she', '它玩得开心吗，怎么多了只企鹅'],
  },
  pages: [
    {
      name: '海边的她',
      who: { ...she, mood: 'worried' },
      place: backdrop('seaside'),
      asks: '到海边了，箱子去了南极，先来件泳衣',
      refuses: '这个下水就沉了',
      thanks: '别人看我，说这身真时髦',
      things: taken(1, [372, -20], 12),
      gifts: [
        {
          name: '浴巾',
          icon: 'towel',
          says: '裹一裹，抹胸款',
          wants: '身上还缺件泳衣',
          not: '这件下水，先沉的是我',
          almost: { 拖鞋: '脚穿好了，身上还是裙子', 蚊帐: '鱼进来了，我出不去', 窗帘: '太长了，鱼在里面迷路' },
          worn: wrapped,
        },
        {
          name: '雨伞',
          icon: 'icon:umbrella',
          says: '遮阳伞，借我老公半边',
          wants: '太阳好大，挡一挡',
          not: '挡住一颗雀斑，还有一脸呢',
          almost: {
            托盘: '顶着它，有人找我点菜',
            窗帘: '拉上了，海也没了',
            蚊帐: '挡是挡了，晒出一脸格子',
            浴巾: '它现在是泳衣，走不开',
            被子: '太阳挡住了，我也焖熟了',
          },
          worn: { icon: 'umbrella', at: 'handRight', size: 210 },
        },
        {
          name: '香皂',
          icon: 'icon:soap',
          says: '防晒霜，一出汗就起泡',
          wants: '脸上也得抹点啥',
          not: '这个抹不开',
          almost: { 牙刷: '刷脸可以，得先有膏' },
          worn: { icon: 'soap', at: 'handLeft', size: 80 },
        },
        {
          name: '塑料袋',
          icon: 'plasticBag',
          says: '吹满气，沙滩枕头，别笑',
          wants: '想漂在海上睡，头下垫个啥',
          not: '它先沉了，我跟着沉',
          almost: { 枕头: '棉的，喝饱水就下去了' },
          lies: { at: [150, -292], size: 140, angle: 90 },
        },
      ],
    },
    {
      name: '雪山上的她',
      who: { ...she, shoes: 'none', mood: 'cold' },
      place: backdrop('cliff'),
      asks: '雪山零下十度，脖子里灌风',
      refuses: '雪说它不挡风',
      thanks: '滑下来了，刹车是我老公',
      behind: {
        snowOn: picture(snowyGround, { at: [0, -405], size: 748 }),
        snowfall2: picture('snow', { at: [-222, 70], size: 300 }),
      },
      things: { ...taken(2, [372, 20], -10), snowfall1: picture('snow', { at: [185, 40], size: 370 }) },
      gifts: [
        {
          name: '浴巾',
          icon: 'towel',
          says: '围巾有了，还有点潮',
          wants: '脖子冷，围点啥',
          not: '雪还是往脖子里钻',
          almost: { 窗帘: '一拉开，风又进来了', 卷纸: '绕了八圈，雪一来，化了' },
          worn: { icon: scarf, at: 'chest', size: 110, dy: -10, z: 97 },
        },
        {
          name: '被子',
          icon: 'quilt',
          says: '披上，羽绒服，短款',
          wants: '身上漏风，要带棉花的',
          not: '风说，这也叫衣服',
          almost: { 枕头: '有棉花，只够一条胳膊', 窗帘: '布的，风自己会掀' },
          worn: { look: 'shawl', color: 'blue' },
        },
        {
          name: '拖鞋',
          icon: 'slippers',
          says: '一脚一只，滑雪板，哇啊',
          wants: '脚上要一对，能滑的',
          not: '我有两只脚呢',
          almost: { 香皂: '滑是滑，就一块，另一只脚咋办', 托盘: '坐着滑行，可脚还光着' },
          worn: { shoes: 'slippers', color: 'pink' },
          insteadOf: { shoes: 'sneakers', color: 'red' },
        },
        {
          name: '牙刷',
          icon: 'icon:toothbrush',
          says: '滑雪杆，短是短了点',
          wants: '手里缺根杆子，带毛的防滑',
          not: '这个杵下去，拔不出来',
          almost: { 雨伞: '一撑开，我往山上滑了', 铅笔: '没毛，打滑，还画了一路', 衣架: '它见树就想挂上去' },
          worn: { icon: 'toothbrush', at: 'handRight', size: 110 },
        },
      ],
    },
    {
      name: '晚宴上的她',
      who: { ...she, mood: 'smug' },
      place: backdrop('restaurant', 'evening'),
      asks: '船长请吃饭，要穿拖地的礼服',
      refuses: '船长看了一眼，放下了叉子',
      thanks: '船长问我裙子哪家的，我说窗户的',
      things: taken(3, [372, -60], 8),
      gifts: [
        {
          name: '窗帘',
          icon: 'curtains',
          says: '礼服有了，房间里亮了',
          wants: '礼服呢，要拖地的',
          not: '船长看了一眼，放下了叉子',
          almost: { 蚊帐: '太透了，船长说要遮光的', 被子: '拖地了，船长跟我说晚安', 浴巾: '太短，船长以为我刚洗完' },
          worn: { wear: 'evening', color: 'red' },
        },
        {
          name: '塑料袋',
          icon: 'plasticBag',
          says: '手包，限量，超市限量',
          wants: '包呢，要能拎的',
          not: '船长说，这个不像包',
          almost: { 枕头: '拎着它，船长问我困不困' },
          worn: { icon: 'draw:plasticBag', at: 'handLeft', size: 110 },
        },
        {
          name: '牙刷',
          icon: 'icon:toothbrush',
          says: '发簪有了，头发也刷了牙',
          wants: '头发上插根啥，要清新的',
          not: '一低头，掉汤里了',
          almost: { 铅笔: '插上它，隔壁桌叫我记菜' },
          worn: { icon: 'toothbrush', at: 'head', size: 90, turn: 60 },
        },
        {
          name: '闹钟',
          icon: 'icon:alarm-clock',
          says: '名表，就是到点会叫',
          wants: '手上再戴块表',
          not: '船长问几点，它不说',
          worn: { icon: 'alarm-clock', at: 'handRight', size: 100 },
        },
      ],
    },
    {
      name: '丛林里的她',
      who: { ...she, mood: 'scared' },
      place: backdrop('forest'),
      things: { ...taken(4, [372, 0], 14), new_13: picture(netOver, { stands: [-125, -342], size: [300, 560] }) },
      cheers: { motion: 'nod', mood: 'joy' },
      asks: '导游说这有蚊子，还有更大的',
      refuses: '蚊子从它旁边飞过去了',
      thanks: '大的那个是导游，他迷路了',
      gifts: [
        {
          name: '蚊帐',
          icon: 'mosquitoNet',
          says: '披上，蚊子在外面骂',
          wants: '蚊子真多，罩一罩',
          not: '蚊子从它旁边飞过去了',
          almost: { 被子: '蚊子进不来，空气也进不来', 窗帘: '蚊子走的是窗，它熟' },
        },
        {
          name: '拖鞋',
          icon: 'slippers',
          says: '啪，打中了，是我自己',
          wants: '来个能拍的',
          not: '蚊子都懒得躲',
          almost: { 托盘: '拍一下，全林子都醒了' },
          worn: { icon: 'draw:slippers', at: 'handRight', size: 120 },
        },
        {
          name: '吹风机',
          icon: 'hairDryer',
          says: '没电，蚊子还是让了让',
          wants: '又来一群，吹走',
          not: '蚊子把它当成停机坪',
          lies: { stands: [120, -335], size: 110 },
        },
        {
          name: '雨伞',
          icon: 'icon:umbrella',
          says: '打开，吓跑一只熊',
          wants: '那边有熊，专欺负比它小的',
          not: '熊看了看，接着走过来了',
          almost: { 被子: '熊打了个哈欠，也想躺', 闹钟: '冬眠的那只，也醒了' },
          worn: { icon: 'umbrella', at: 'handLeft', size: 210 },
        },
      ],
    },
    {
      name: '剧院里的她',
      who: { ...she, mood: 'bored', pose: 'sit' },
      place: backdrop('stage'),
      behind: {
        hall: picture(lastRow, { at: [0, 195] }),
        row: words('最后一排', { letters: 36, color: '#8a2f4a' }, { at: [200, 0] }),
      },
      cheers: { motion: 'nod', mood: 'joy' },
      asks: '歌剧四小时，最后一排，得有个望远镜',
      refuses: '看是看见了，看见前排后脑勺',
      thanks: '看清了，台上也有个披浴巾的',
      things: taken(5, [372, 40], -8),
      gifts: [
        {
          name: '卷纸',
          icon: 'icon:roll-of-paper',
          says: '凑到眼前，看得真远',
          wants: '看不清，要个筒子',
          not: '看是看见了，看见前排后脑勺',
          almost: { 花瓶: '看见了，是瓶底' },
          worn: { icon: 'roll-of-paper', at: 'face', size: 58, dx: 24, dy: -8 },
        },
        {
          name: '茶杯',
          icon: 'icon:teacup-without-handle',
          says: '扣耳朵上，听见后台在吃面',
          wants: '听不清，耳朵上扣个啥',
          not: '唱的啥，还是没听见',
          almost: { 电话: '通了，说演出时请勿打电话' },
          worn: { icon: 'teacup-without-handle', at: 'face', size: 56, dx: -72, turn: 90 },
        },
        {
          name: '浴巾',
          icon: 'towel',
          says: '盖腿，暖和了',
          wants: '腿冷，盖个薄的，厚的我打呼',
          not: '腿说，还是冷',
          almost: { 被子: '盖三秒，呼噜比台上还高', 窗帘: '一拉幕，全场以为散场了' },
          worn: { icon: 'draw:towel', at: 'chest', size: 150, dy: 130 },
        },
        {
          name: '枕头',
          icon: 'pillow',
          says: '呼，好，再来一个',
          wants: '困了，头往哪放',
          not: '硌醒了，台上还没唱完',
          almost: { 被子: '盖着挺好，头还是没处放' },
          worn: { icon: 'draw:pillow', at: 'behind', size: 200, dy: -130 },
        },
      ],
    },
    {
      name: '古堡里的她',
      who: { ...she, mood: 'scared' },
      place: backdrop('hallway', 'creepy'),
      asks: '半夜诡敲门，我素颜去吓他，就缺灯光',
      refuses: '诡说，这个不可怕',
      thanks: '诡退房了，嫌这屋闹鬼',
      things: taken(6, [372, -30], 10),
      gifts: [
        {
          name: '台灯',
          icon: 'lamp',
          says: '亮了，门外那位倒吸一口气',
          wants: '得照亮我的脸',
          not: '诡说，黑乎乎的，看不见你',
          almost: { 卷纸: '裹完了，诡问我伤哪儿了', 蚊帐: '披上了，诡喊我同事', 吹风机: '头发是飘了，可没人看得见' },
          worn: { icon: 'draw:lamp', at: 'handRight', size: 180, grip: [0.5, 0.8] },
        },
        {
          name: '雨伞',
          icon: 'icon:umbrella',
          says: '翅膀张开，哗',
          wants: '翅膀呢，要能撑开',
          not: '诡说，这翅膀飞不动',
          almost: { 窗帘: '撑不开，像个下班的蝙蝠', 被子: '撑不开，诡帮我铺好了' },
          worn: { icon: 'umbrella', at: 'behind', size: 400, dy: -20 },
        },
        {
          name: '衣架',
          icon: 'coatHanger',
          says: '挠门，吱',
          wants: '爪子呢，要带钩的',
          not: '诡说，再往左挠挠',
          almost: { 牙刷: '没钩，诡的门牙倒白了' },
          worn: { icon: 'draw:coatHanger', at: 'handLeft', size: 110 },
        },
        {
          name: '电话',
          icon: 'icon:telephone',
          says: '喂，前台说他就是诡',
          wants: '再吓吓前台',
          not: '前台在楼下，够不着',
          lies: { stands: [130, -335], size: 120 },
        },
      ],
    },
    {
      name: '回家的她',
      who: { ...she, mood: 'sad', slots: { wet: { look: 'wet' } } },
      place: backdrop('village', 'evening'),
      behind: {
        rain: picture('rain', { at: [-190, 40], size: 370 }),
        front: picture(houseFront, { at: [167, -16] }),
      },
      things: {
        ...taken(7, [376, -60], 12),
        door: picture('door', { stands: [205, -328], size: [190, 400] }),
        new_26_lock: picture(scribble, { at: [273, -166] }),
        raw_27: area([190, 400], { at: [205, -128] }), // the door takes the vase as well
        new_28_him: mirrored,
        new_28_with25: group({ new_28_with26: group({ new_28_with27: opened }) }), // in whatever order they come
      },
      asks: '到家了，雨光浇我一个，顶个扁的',
      refuses: '门不认这个',
      thanks: '门开了，妈在里面，穿着我的睡衣',
      gifts: [
        {
          name: '托盘',
          icon: roundTray,
          says: '顶头上挡雨，叮叮当当',
          wants: '雨往头上浇，顶个扁的',
          not: '雨绕过它，还是浇我',
          almost: {
            雨伞: '一撑开，古堡那只诡掉出来了',
            浴巾: '吸饱了水，我矮了三厘米',
            吹风机: '我吹一下，雨下十下',
            被子: '吸饱了水，我站不起来了',
            塑料袋: '刚顶上，风把它接走了',
          },
          worn: { icon: roundTray, at: 'head', size: 160, dy: 52 },
        },
        {
          name: '铅笔',
          icon: 'icon:pencil',
          says: '没捅开，锁眼倒是涂黑了',
          wants: '钥匙在箱子里，拿尖的捅锁',
          not: '门不认这个',
          almost: { 衣架: '带钩的捅不进，要尖的', 牙刷: '锁眼刷白了，门没开' },
          worn: { icon: 'pencil', at: 'handLeft', size: 80 },
        },
        {
          name: '花瓶',
          icon: 'icon:vase',
          says: '咚咚咚，妈，开门',
          wants: '敲个响的，叫我妈',
          not: '太轻了，我妈当是雨',
          almost: { 闹钟: '响了，我妈在里面把它按了', 电话: '通了，我妈说不买保险' },
          worn: { icon: 'vase', at: 'handRight', size: 110 },
        },
        {
          name: '镜子',
          icon: 'mirror',
          says: '妈你看，举相机的那个',
          wants: '妈在门里问，女婿咋一路没露脸',
          not: '妈说，这哪是女婿',
          almost: { 电话: '通了，他说别动，正对焦呢', 台灯: '照了一圈，就照见我自己' },
        },
      ],
    },
  ],
  finale: {
    door: picture(backdrop('hallway')),
    sheSk: figure(
      person('woman', {
        ...she,
        mood: 'shocked',
        slots: { towel: { look: 'scarf', color: 'sky' } },
      }),
      { at: [-140, -335], scale: 0.95 },
    ),
    courierSk: figure(person('man', { wears: 'overalls', mood: 'happy' }), { at: [190, -335], scale: 0.95 }),
    bag: picture('suitcase', { stands: [60, -340], size: 130 }),
    penguin: picture('icon:penguin', { stands: [290, -340], size: 110 }),
  },
});
