// The boy who sells milk tea has smiled at her. She wants to be somebody else by tonight, and he wants his best customer.

import { drawProp, outfit, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  collage,
  cover,
  figure,
  group,
  picture,
  SKIPPING,
  words,
} from '../../../workshop/kit/index.ts';
import { bathtub, mapWalkScene } from './mapWalk.scene.ts';

const hidden = true;
const COAT = { wear: 'trenchCoat', hidden } as const;
const GOWN = { wear: 'modern', color: 'sky', hidden } as const;
const OLD = { wear: 'casual', color: 'grey', print: 'stripes', printColor: 'white' } as const;
const SHOES = { shoes: 'sneakers', color: 'red' } as const;
const TOWEL = { wear: 'robe', color: 'sky', trim: 'white', hidden } as const;

/** With a cup on it. */
const MILK_TEA_CARD = collage(['icon:credit-card', 0, 0, 120], ['icon:bubble-tea', 0, 4, 62]);

const her = person('woman', {
  hair: 'ponytail',
  hairColor: 'brown',
  wears: 'nothing',
  shoes: 'none',
  mood: 'worried',
  idle: 'daiji',
  slots: {
    hair: { hair: 'ponytail', color: 'brown', hidden },
    gengpang_ren: { body: 'round' },
    pang_ren: { body: 'fat', hidden },
    shouren: { body: 'normal', hidden },
    gengpang_xiezi: { ...SHOES, build: 'round' },
    pang_xiezi: { ...SHOES, build: 'fat', hidden },
    shou_xiezi: { ...SHOES, hidden },
    gengpang_jiuyifu: { ...OLD, build: 'round' },
    pang_jiuyifu: { ...OLD, build: 'fat', hidden },
    shou_jiuyifu: { ...OLD, hidden },
    gengpang_lifu_yifu: { ...GOWN, build: 'round' },
    pang_lifu_yifu: { ...GOWN, build: 'fat' },
    shou_lifu_yifu: GOWN,
    gengpang_maoyi_yifu: { ...COAT, build: 'round' },
    pang_maoyi_yifu: { ...COAT, build: 'fat' },
    shou_maoyi_yifu: COAT,
    shou_shuiyi_yifu: { wear: 'pyjamas', color: 'pink', hidden },
    shou_bailifu_yifu: { wear: 'sundress', color: 'white', hidden },
    shou_yujin: TOWEL,
    chou: { look: 'spots' },
    heiyanquan: { look: 'eyeBags' },
    meimaochou: { look: 'monobrow' },
    shangkou: { look: 'plaster' },
    pang_toufazang: { hair: 'tangled', color: 'brown' },
    zamao: { hair: 'tuft', color: 'brown' },
    shou_zamao: { hair: 'tuft', color: 'brown', hidden },
    shou_sanfa: { hair: 'long', color: 'brown', hidden },
    shou_gankutoufa: { hair: 'messy', color: 'blonde', hidden },
    toufabaifen: { hair: 'tangled', color: 'white', hidden },
    shou_baozhatou: { hair: 'curly', color: 'brown', hidden },
    fajia: { look: 'bowHat', color: 'pink', hidden },
    liangjingjing: { icon: 'draw:sparkles', at: 'head', size: 150, dy: 30, hidden },
    shou_bailian: { look: 'facePaint', color: 'white', hidden },
    shou_nongzhuang: { look: 'facePaint', color: 'red', hidden },
    zang: { look: 'dirty', hidden },
    chouqi: { icon: 'draw:stink', at: 'beside', size: 170, dy: -120, hidden },
    toubao: { look: 'bandage', hidden },
    pang_touyun: { icon: 'draw:dizzy', at: 'head', size: 130, hidden },
    shou_touyun: { icon: 'draw:dizzy', at: 'head', size: 130, hidden },
    pang_kouke: { icon: 'bubble-tea', at: 'handLeft', size: 110, hidden },
    zhangou: { icon: 'dog', at: 'beside', size: 190, hidden },
    lanqiu: { icon: 'basketball', at: 'handRight', size: 100, hidden },
    tiaosheng: { ...SKIPPING, hidden },
    jianshenka: { icon: 'identification-card', at: 'handRight', size: 90, hidden },
    naichaka: { icon: MILK_TEA_CARD, at: 'handRight', size: 90, hidden },
  },
  acts: {
    lanqiu: { motion: 'throw', mood: 'joy', shows: ['lanqiu'] },
    tiaosheng: { motion: 'hop', mood: 'dizzy', shows: ['tiaosheng'] },
    ku: { motion: 'cry', mood: 'cry', hides: ['jianshenka', 'naichaka'] },
    xiao: { motion: 'happy', mood: 'love' },
  },
});
const boy = person('man', {
  wears: 'casual',
  color: 'green',
  mood: 'happy',
  slots: { apron: { wear: 'apron', color: 'cream' } },
  acts: { xiang: { motion: 'lookAround', mood: 'sad' }, gei: { motion: 'give', mood: 'happy' } },
});

const HER = [-60, -330] as const;
const SHOP = [215, -300] as const;
const shop = (place: typeof SHOP, act?: 'xiang' | 'gei') => ({
  seller: figure(boy, { at: [place[0], place[1] + 30], scale: 0.85, ...(act && { starts: act }) }),
  stall: picture('stall', { stands: place, size: 330 }),
  cups: group(
    Object.fromEntries([-90, 0, 90].map((x, i) => [`cup${i}`, picture('icon:bubble-tea', { at: [x, 0], size: 92 })])),
    { at: [place[0], place[1] + 128] },
  ),
});

export default mapWalkScene({
  id: 27454,
  name: '一路走一路美',
  title: '帮女孩变美',
  closes: '10005',
  levelType: '变美',
  view: { at: [12, 75], width: 720 },
  sounds: { bgm: { music: 'party' } },
  bubbles: {
    talk: { at: [0, 235], who: 'nv', voice: 'girl' },
    talkBoy: { at: [215, 190], who: 'seller', tail: 'right' },
  },
  lines: {
    '10001': ['talk', '奶茶小哥冲我笑了，快推我回家变美'],
    '10002': ['talk', '走，让奶茶小哥看看'],
    '10003': ['talk', '小哥，你看我哪里变了'],
    '10004': ['talkBoy', '没变呀，还是三杯对吧'],
    '10005': ['talkBoy', '每天买三杯的姑娘，今天怎么没来'],
  },
  opening: '点击女孩',
  props: { click1: area([230, 520], { at: [HER[0], -70] }) },
  steps: [
    {
      intro: ['talk', '先去健身房，他们认卡不认人'],
      end: ['talk', '出门，今天不坐电梯'],
      items: {
        1: ['健身卡', 'icon:identification-card', '它比我还宅，今天头一回出门'],
        12: ['奶茶卡', MILK_TEA_CARD, '这张天天用，都刷薄了'],
        2: ['蓝礼服', outfit('modern', { color: 'sky' }), '穿它跑步，风都给我让路'],
        3: ['厚大衣', outfit('trenchCoat'), '健身房空调十六度，我懂'],
      },
      right: [1],
      either: [
        [1, 12],
        [2, 3],
      ],
    },
    {
      intro: ['talk', '教练说变瘦很简单，吃点草，睡个觉'],
      end: ['talk', '练完了，剩下的交给热水'],
      items: {
        15: ['沙拉', 'icon:green-salad', '我吃草，兔子该睡不着了'],
        11: ['香肠', 'sausage', '吃一口就练，别让狗闻见'],
        24: ['薯片', 'snackBag', '太咸了，得配杯奶茶'],
        25: ['枕头', 'pillow', '躺着也算练，这教练请对了'],
        30: ['跑鞋', 'icon:running-shoe', '我就跑到门口，看看外卖到没'],
        13: ['篮球', 'icon:basketball', '我不会打球，球会打我'],
        14: ['跳绳', 'skippingRope', '绳子跳得过去，我不一定'],
        16: ['呼啦圈', 'hulaHoop', '圈停了，屋子还在转'],
        23: ['体重秤', 'scales', '这个数，我看一眼就晕'],
      },
      right: [15, 25],
      either: [
        [15, 11, 24],
        [25, 16, 23],
        [30, 13, 14],
      ],
    },
    {
      intro: ['talk', '身上洗一遍，头发洗一遍，别省水'],
      end: ['talk', '洗完了，地漏说它尽力了'],
      items: {
        28: ['浴缸', 'icon:bathtub', '泡一小时，起皱了再叫我'],
        32: ['香水', 'perfume', '喷完像花园里的垃圾桶'],
        17: ['毛巾', 'towel', '擦完我，毛巾得先去洗澡'],
        31: ['清新剂', 'sprayBottle', '一喷，闻着像出租车'],
        27: ['洗发水', 'pumpBottle', '上回洗出三种颜色，我只染过一种'],
        26: ['洗洁精', 'detergent', '油怕它，头发也怕它'],
        9: ['面粉', drawProp('sack', { color: 'brown' }), '油吸干了，人老了五十岁'],
        19: ['花露水', drawProp('perfume', { color: 'green' }), '蚊子不来了，朋友也不来了'],
      },
      right: [28, 27],
      either: [
        [28, 32, 17, 31],
        [27, 26, 9, 19],
      ],
    },
    {
      intro: ['talk', '脸得敷一敷，头发得梳一梳'],
      end: ['talk', '镜子里这位，是几单元的'],
      items: {
        8: ['面膜', 'sheetMask', '揭的时候轻点，下面还有个我'],
        20: ['腻子', 'putty', '毛孔一填，表情也得填'],
        21: ['油漆', 'paintBucket', '刷完谁也别亲我，得晾干'],
        22: ['眉笔', 'browPencil', '眉毛换新的，脸还是昨天的'],
        29: ['梳子', 'comb', '梳慢点，里面还丢了一把梳子'],
        18: ['吹风机', 'hairDryer', '开最大档，头发要上天了'],
        7: ['蝴蝶结', 'icon:ribbon', '像蝴蝶掉进了草垛'],
        10: ['食用油', 'oilBottle', '亮是亮，枕头得躲着我'],
      },
      right: [8, 29],
      either: [
        [8, 20, 21, 22],
        [29, 18, 7, 10],
      ],
    },
    {
      intro: ['talk', '他店门口写着，穿啥第二杯半价来着'],
      end: ['talk', '就这样，再照镜子天就黑了'],
      items: {
        4: ['白裙子', outfit('sundress', { color: 'white' }), '省下半杯的钱，正好再买半杯'],
        5: ['花睡衣', outfit('pyjamas', { color: 'pink' }), '奶茶店不就是我家客厅吗'],
        6: ['蓝礼服', outfit('modern', { color: 'sky' }), '穿成这样，珍珠都不敢吸'],
      },
      right: [4],
      either: [[4, 5, 6]],
    },
  ],
  roleAt: HER,
  role: {
    box: area([400, 620], { at: [0, 300] }),
    nv: figure(her, { scale: 1.1 }),
    xizao: bathtub(),
  },
  rooms: [
    {
      street: picture(backdrop('street')),
      ...shop(SHOP),
      offer: picture(drawProp('sign', { plain: 1 }), { stands: [-290, -330], size: 190 }),
      offerText: words('穿白裙\n第二杯半价', { letters: 26 }, { at: [-290, -190], size: [150, 76] }),
    },
    { home: picture(backdrop('bedroom')) },
    { gym: picture(backdrop('gym')) },
    { washroom: picture(backdrop('washroom')) },
    {
      dressing: picture(backdrop('bedroom', 'evening')),
      dressingTable: picture('dressingTable', { stands: [230, -300] }),
    },
  ],
  game: {
    jiesuan2: group({ duck: picture('icon:duck', { at: [0, -380], size: 130 }) }, { hidden }),
    jiesuan3: group({ fan: picture('fan', { stands: [-25, -340], size: 180 }) }, { hidden }),
    jiesuan4: group({ carpet: picture('carpet', { at: [-180, -350], size: 420 }) }, { hidden }),
    jiesuan5: group({ dots: picture('dots', { at: [60, 120], size: 110 }) }, { hidden }),
    blackBg: cover({ hidden }),
    jiesuan: group(
      {
        evening: picture(backdrop('street', 'evening')),
        ...shop(SHOP, 'xiang'),
      },
      { hidden },
    ),
  },
});
