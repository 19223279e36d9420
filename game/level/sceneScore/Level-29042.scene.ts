// Whoever trips first over the rope does the dishes. She makes herself beautiful, so that he loses count.

import { outfit, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { makeOverScene, together } from './makeOver.scene.ts';

const rope = { icon: 'draw:skippingRope', at: 'handRight', size: 110 } as const;

const lady = person('woman', {
  wears: 'nothing',
  shoes: 'none',
  hair: 'none',
  mood: 'worried',
  slots: {
    fa: { hair: 'tangled', color: 'chestnut' },
    yi: { wear: 'hoodie', color: 'grey' },
    xie: { shoes: 'slippers' },
    han: { look: 'sweat' },
    yanjing: { look: 'glasses' },
    sheng: rope,
  },
  acts: {
    animation: { motion: 'hop', mood: 'worried' },
    mei: { motion: 'hop', mood: 'happy' },
    xiao: { motion: 'handsOnHips', mood: 'smug' },
    shu: { motion: 'stomp', mood: 'angry' },
  },
});
const man = person('man', {
  wears: 'shorts',
  color: 'teal',
  mood: 'smug',
  slots: { sheng: rope },
  acts: {
    animation: { motion: 'hop', mood: 'smug' },
    kan: { motion: 'hop', mood: 'love' },
    bukan: { motion: 'hop', mood: 'joy' },
    dao: { motion: 'faint', mood: 'love' },
    zuo: { motion: 'still', mood: 'shocked' },
  },
});

export default makeOverScene({
  id: 29042,
  name: '跳绳跳成女神',
  title: '帮助右边的女生变美',
  loses: { at: 'end', back: 'first' },
  levelType: '变美',
  who: 'nv',
  speaks: 'nv_talk',
  view: { at: [0, -100], width: 740 },
  bubbles: {
    nv_talk: { at: [165, 110], tail: 'right', voice: 'woman' },
    nan_talk: { at: [-165, 110], voice: 'man' },
  },
  lines: {
    '10001': ['nan_talk', '九十八，九十九，谁先绊倒谁洗碗'],
    '10002': ['nv_talk', '他一次没断过，跳是跳不过了'],
    '10003': ['nv_talk', '那就让他数不清'],
    win: ['nan_talk', '一百，一百几来着'],
    win2: ['nv_talk', '你绊倒了，碗在水池里'],
    win3: ['nan_talk', '原来你打扮，是为了不洗碗'],
    lose: ['nan_talk', '二百，你慢慢换，我不急'],
    lose2: ['nv_talk', '好看有什么用，碗还是我洗'],
  },
  steps: [
    {
      asks: '汗糊了一脸，先让他看清我',
      hides: ['han'],
      cards: {
        maojin: ['毛巾', 'towel', '擦干净了，他回头看了一眼'],
        fanqie: ['番茄', 'icon:tomato', '现在像颗跳动的番茄', { icon: 'tomato', at: 'face', size: 120 }],
        penhu: ['喷壶', 'sprayBottle', '更湿了，他以为下雨了', { look: 'wet' }],
      },
    },
    {
      asks: '头发一跳就糊嘴里',
      hides: ['fa'],
      cards: {
        faquan: ['发圈', 'icon:ring', '马尾一甩一甩，他跟着点头', { hair: 'ponytail', color: 'chestnut' }],
        jiaoshui: ['胶水', 'glue', '粘住了，头转不过来了', { hair: 'slick', color: 'chestnut' }],
        dianchui: [
          '电吹风',
          'hairDryer',
          '炸开了，绳子都挂在上面',
          [
            { hair: 'curly', color: 'chestnut' },
            { icon: 'draw:skippingRope', at: 'head', size: 120 },
          ],
        ],
      },
    },
    {
      asks: '眼镜一蹦就飞，得露出大眼睛',
      hides: ['yanjing'],
      cards: {
        yinxing: ['隐形眼镜', 'icon:eye', '眨一下，他漏数两个', { look: 'makeup' }],
        fangdajing: [
          '放大镜',
          'magnifier',
          '眼睛是大了，把他吓着了',
          { icon: 'draw:magnifier', at: 'face', size: 130 },
        ],
        mojing: ['墨镜', 'icon:sunglasses', '太黑，我连绳子都看不见', { look: 'sunglasses' }],
      },
    },
    {
      asks: '拖鞋啪啪响，像在拖地',
      hides: ['xie'],
      cards: {
        qiuxie: ['白球鞋', 'icon:running-shoe', '落地没声，他光顾着看了', { shoes: 'sneakers', color: 'white' }],
        gaogen: ['高跟鞋', 'icon:high-heeled-shoe', '跳一下，地上两个洞', { shoes: 'heels', color: 'red' }],
        yuxue: ['大雨靴', 'icon:hiking-boot', '一蹦一声咕叽', { shoes: 'boots' }],
      },
    },
    {
      asks: '卫衣太厚，跳着跳着就熟了',
      hides: ['yi'],
      cards: {
        qunzi: ['小裙子', outfit('sundress'), '裙子一飘，他忘了抬脚', { wear: 'sundress', color: 'pink' }],
        hunsha: ['婚纱', 'weddingDress', '绳子进去了，没出来', { wear: 'wedding' }],
        juntaiyi: ['睡衣', 'icon:coat', '他打了个哈欠，还在跳', { wear: 'pyjamas', color: 'grey' }],
      },
    },
    {
      asks: '光好看不够，得晃他眼睛',
      tips: '拖动耳环到项链，点击全套',
      cards: {
        erhuan: ['耳环', 'earrings', '晃是晃，就晃了一点点', { look: 'earrings' }],
        xianglian: ['项链', 'necklace', '他看了一眼，接着数', { look: 'necklace' }],
        shoudian: [
          '手电筒',
          'icon:flashlight',
          '太直接，他闭着眼跳',
          { icon: 'flashlight', at: 'handLeft', size: 100 },
        ],
      },
      of: ['erhuan', 'xianglian'],
      made: {
        quantao: [
          '全套',
          together('earrings', 'necklace'),
          '叮叮当当，他跟着我的拍子了',
          [{ look: 'earrings' }, { look: 'necklace' }],
        ],
      },
    },
    {
      asks: '最后一下，让他彻底断片',
      cards: {
        feiwen: ['飞吻', 'lipPrint', '送他一个，收到没', { look: 'lipstick' }],
        suona: ['唢呐', 'suona', '他更来劲了，节奏真好', { icon: 'draw:suona', at: 'handLeft', size: 120 }],
        jisuanqi: ['算盘', 'icon:abacus', '我帮他数，他谢谢我', { icon: 'abacus', at: 'handLeft', size: 100 }],
      },
    },
  ],
  cues: {
    right: { nan: 'kan' },
    wrong: { nan: 'bukan' },
    qunzi: { nv: 'mei' },
    win: { nan: 'dao' },
    win2: { nv: 'xiao' },
    win3: { nan: 'zuo' },
    lose2: { nv: 'shu' },
  },
  game: {
    park: picture(backdrop('park')),
    nan: figure(man, { at: [-165, -395], scale: 0.95 }),
    nv: figure(lady, { at: [165, -395], scale: 0.95 }),
  },
});
