// On the way to her first date somebody spoils every place, and each gets what he needs. The last one is the date, and he boasts.

import { rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { corrected } from '../../stagecraft/tipWords.ts';
import { makeOverScene, together, touched } from '../sceneScore/makeOver.scene.ts';
import { encounter, inHand } from './encounters.scene.ts';

const hidden = true;
const her = {
  hair: 'long',
  hairColor: 'black',
  wears: 'sundress',
  color: 'pink',
} as const;
/** In her hand while she uses it. */
const used = (icon: string, size = 100) => ({ icon, at: 'handRight', size, hidden }) as const;
const nv = person('woman', {
  ...her,
  slots: {
    bao: { icon: 'handbag', at: 'handLeft', size: 90 },
    dianhua: used('mobile-phone', 80),
    chuifeng: used('draw:hairDryer'),
    tuoba: { ...used('draw:mop', 200), turn: 150 },
    suona: { ...used('draw:suona', 110), turn: 100 },
    erji: { look: 'headphones', hidden },
    laba: { ...used('megaphone'), turn: 60 },
    shengzi: used('draw:rope'),
    naozhong: used('alarm-clock', 90),
    shoudian: used('flashlight', 90),
    xiangshui: used('draw:perfume', 80),
    shuiping: used('draw:spiritLevel', 150),
  },
  acts: {
    daiji: { motion: 'idle', mood: 'neutral' },
    hao: { motion: 'handsOnHips', mood: 'smug' },
    huai: { motion: 'no', mood: 'sad' },
    da: { motion: 'phone', mood: 'smug', shows: ['dianhua'] },
    at_chuifeng: { motion: 'give', mood: 'smug', shows: ['chuifeng'] },
    at_tuoba: { motion: 'wipe', mood: 'worried', shows: ['tuoba'] },
    at_suona: { motion: 'drink', mood: 'angry', shows: ['suona'] },
    at_erji: { motion: 'dance', mood: 'joy', shows: ['erji'] },
    at_laba: { motion: 'drink', mood: 'angry', shows: ['laba'] },
    at_shengzi: { motion: 'give', mood: 'angry', shows: ['shengzi'] },
    at_naozhong: { motion: 'give', mood: 'smug', shows: ['naozhong'] },
    at_shoudian: { motion: 'give', mood: 'angry', shows: ['shoudian'] },
    at_xiangshui: { motion: 'give', mood: 'smug', shows: ['xiangshui'] },
    at_shuiping: { motion: 'give', mood: 'smug', shows: ['shuiping'] },
  },
});

/** On the screen of the cinema. */
const film = drawing(() => rect(-330, -175, 660, 350, '#2f3550', 10) + rect(-316, -161, 632, 322, '#dfeaf7', 4));
/** Each does something else with each card. */
const feet = person('man', {
  hair: 'messy',
  wears: 'casual',
  color: 'teal',
  shoes: 'none',
  slots: { after_wazi: { shoes: 'sneakers', color: 'grey', hidden }, after_shanzi: inHand('folding-hand-fan') },
  acts: {
    animation: { motion: 'idle', mood: 'happy' },
    at_wazi: { motion: 'happy', mood: 'shy' },
    at_shanzi: { motion: 'wave', mood: 'joy' },
    at_jinghua: { motion: 'kick', mood: 'smug' },
  },
});
const spits = person('oldMan', {
  slots: { after_chuifeng: { icon: 'draw:splash', at: 'face', size: 90, hidden } },
  acts: {
    animation: { motion: 'talk', mood: 'disgusted' },
    at_chuifeng: { motion: 'shake', mood: 'shocked' },
    at_tuoba: { motion: 'point', mood: 'smug' },
    at_xichen: { motion: 'laugh', mood: 'joy' },
  },
});
const loud = person('man', {
  hair: 'spiky',
  wears: 'hoodie',
  color: 'orange',
  slots: { ji: { icon: 'mobile-phone', at: 'handRight', size: 80 }, after_huatong: inHand('microphone') },
  acts: {
    animation: { motion: 'dance', mood: 'joy' },
    at_huatong: { motion: 'still', mood: 'shy' },
    at_suona: { motion: 'clap', mood: 'joy' },
    at_erji: { motion: 'shout', mood: 'joy' },
  },
});
const jumper = person('woman', {
  hair: 'curly',
  wears: 'evening',
  color: 'purple',
  slots: { after_haoma: inHand('ticket') },
  acts: {
    animation: { motion: 'handsOnHips', mood: 'smug' },
    at_haoma: { motion: 'leave', mood: 'happy' },
    at_laba: { motion: 'wave', mood: 'joy' },
    at_shengzi: { motion: 'jump', mood: 'smug' },
  },
});
const lies = person('oldMan', {
  wears: 'pyjamas',
  slots: { after_jidan: inHand('egg', 80) },
  acts: {
    animation: { pose: 'lie', mood: 'asleep' },
    at_naozhong: { motion: 'run', mood: 'shocked' },
    at_jidan: { pose: 'lie', mood: 'happy' },
    at_yinxiang: { pose: 'lie', mood: 'smug' },
  },
});
const knows = person('man', {
  wears: 'tshirt',
  color: 'green',
  slots: {
    g: { look: 'glasses' },
    after_baomi: { icon: 'popcorn', at: 'face', size: 90, dy: 62, hidden },
    after_juben: inHand('scroll'),
  },
  acts: {
    animation: { motion: 'pointUp', mood: 'smug' },
    at_baomi: { motion: 'eat', mood: 'joy' },
    at_juben: { motion: 'talk', mood: 'joy' },
    at_shoudian: { motion: 'bow', mood: 'smug' },
  },
});
const garlic = person('man', {
  hair: 'balding',
  wears: 'tshirt',
  color: 'yellow',
  slots: {
    after_xiangshui: { icon: 'cherry-blossom', at: 'head', size: 90, hidden },
    after_kouzhao: { look: 'mask', hidden },
  },
  acts: {
    animation: { motion: 'eat', mood: 'happy' },
    at_xiangshui: { motion: 'dance', mood: 'love' },
    at_fengshan: { motion: 'laugh', mood: 'joy' },
    at_kouzhao: { motion: 'faint', mood: 'dizzy' },
  },
});
const date = person('man', {
  hair: 'slick',
  wears: 'suit',
  color: 'navy',
  slots: { bei: { icon: 'hot-beverage', at: 'handRight', size: 90 }, after_jiangbei: inHand('trophy', 130) },
  acts: {
    animation: { motion: 'handsOnHips', mood: 'smug' },
    at_xichen2: { motion: 'talk', mood: 'smug' },
    at_shuiping: { motion: 'thumbsUp', mood: 'smug' },
    at_jiangbei: { motion: 'happy', mood: 'joy' },
    at_did8: { motion: 'scared', mood: 'shocked' },
    at_win2: { motion: 'bow', mood: 'shy' },
  },
});

export default makeOverScene({
  id: 27526,
  name: '约会处处是坑',
  title: '选对东西，准时去约会',
  set: { swipeReach: 30 },
  loses: { at: 1 },
  levelType: '动脑',
  errorTipOf: (_, tip) => corrected(tip, { after: '：' }),
  who: 'nv',
  speaks: 'nv_talk',
  view: { at: [0, 5], width: 740 },
  bubbles: {
    nv_talk: { at: [-190, 186] },
    ren_talk: {
      at: [200, 186],
      who: ['person1', 'person2', 'person3', 'person4', 'person5', 'person6', 'person7', 'person8'],
      tail: 'right',
    },
    ban_talk: { at: [-10, 60] },
    jia_talk: { at: [40, 150], who: 'nv2' },
  },
  vain: {
    before_8: { bao: ['nv_talk', '快到了，先不看手机'] },
    bao: ['nv_talk', '手机卡包里了，往上抽'],
  },
  lines: {
    '10001': ['jia_talk', '外卖还没到，先去约会吧'],
    win: ['ban_talk', '我才是老板，小伙子你哪位'],
    win2: ['ren_talk', '其实我送外卖，这单还超时了'],
    win3: ['nv_talk', '早说呀，那单是我点的'],
    lose: ['jia_talk', '约会泡汤了，还是家里好'],
  },
  steps: [
    {
      asks: ['ren_talk', '脱鞋透透气，净化器都闻晕三台了'],
      cards: {
        wazi: ['鞋袜', together('icon:socks', 'icon:running-shoe'), '给您的脚盖上，别着凉'],
        shanzi: [
          '扇子',
          'icon:folding-hand-fan',
          [
            ['nv_talk', '扇一扇，散得快'],
            ['ren_talk', '对，让后排也闻闻'],
          ],
        ],
        jinghua: [
          '净化器',
          'humidifier',
          [
            ['nv_talk', '开到最大'],
            ['ren_talk', '第四台了，我脚没事'],
          ],
        ],
      },
    },
    {
      asks: ['ren_talk', '呸，顺风吐的，要怪就怪风'],
      cards: {
        chuifeng: ['吹风机', 'hairDryer', '哪来的，回哪去'],
        tuoba: [
          '拖把',
          'mop',
          [
            ['nv_talk', '我拖，我拖'],
            ['ren_talk', '这块也拖拖，呸'],
          ],
        ],
        xichen: [
          '吸尘器',
          'vacuum',
          [
            ['nv_talk', '吸进去就没事了'],
            ['ren_talk', '它也吐了，哈哈'],
          ],
        ],
      },
    },
    {
      asks: ['ren_talk', '外放怕啥，又没人知道我在看啥'],
      cards: {
        huatong: ['话筒', 'icon:microphone', '来，把片名念给全车听听'],
        suona: [
          '唢呐',
          'suona',
          [
            ['nv_talk', '我也会外放'],
            ['ren_talk', '好听，再来一首'],
          ],
        ],
        erji: [
          '耳机',
          'icon:headphone',
          [
            ['nv_talk', '听不见就不烦了'],
            ['ren_talk', '姑娘，你坐过站了'],
          ],
        ],
      },
    },
    {
      asks: ['ren_talk', '我这人不挑，排第一个就行'],
      cards: {
        haoma: ['一号票', 'icon:ticket', '您排第一个，明天的'],
        laba: [
          '喇叭',
          'icon:megaphone',
          [
            ['nv_talk', '有人插队啦'],
            ['ren_talk', '姐妹们，这边能插'],
          ],
        ],
        shengzi: [
          '绳子',
          'rope',
          [
            ['nv_talk', '拉根绳，谁也别过'],
            ['ren_talk', '我过来了，你出不去了'],
          ],
        ],
      },
    },
    {
      asks: ['ren_talk', '鸡蛋没打折，我就躺着，你站会'],
      cards: {
        naozhong: ['闹钟', 'icon:alarm-clock', '叮，大爷，到点了，鸡蛋打折'],
        jidan: [
          '鸡蛋',
          'icon:egg',
          [
            ['nv_talk', '送您一个，回家吧'],
            ['ren_talk', '蛋有了，那我不用起来了'],
          ],
        ],
        yinxiang: [
          '音响',
          'loudspeaker',
          [
            ['nv_talk', '看你醒不醒'],
            ['ren_talk', '换一首，这首睡不香'],
          ],
        ],
      },
    },
    {
      asks: ['ren_talk', '嘴闲不住，坏人是那个医生'],
      cards: {
        baomi: ['爆米花', 'icon:popcorn', '张嘴吃，我外卖还没到呢'],
        juben: [
          '剧本',
          'icon:scroll',
          [
            ['nv_talk', '别说了，你自己看'],
            ['ren_talk', '那我从头念给你听'],
          ],
        ],
        shoudian: [
          '手电筒',
          'icon:flashlight',
          [
            ['nv_talk', '大家看看是谁在说'],
            ['ren_talk', '谢谢灯光，我接着讲'],
          ],
        ],
      },
    },
    {
      asks: ['ren_talk', '嗝，蒜泥白肉，还有三盘没吃'],
      cards: {
        xiangshui: ['香水', 'perfume', '喷两下，您头上都开花了'],
        fengshan: [
          '电风扇',
          'fan',
          [
            ['nv_talk', '吹走就好了'],
            ['ren_talk', '吹匀了，人人有份'],
          ],
        ],
        kouzhao: [
          '口罩',
          'faceMask',
          [
            ['nv_talk', '麻烦您戴上'],
            ['ren_talk', '戴着咋吃，嗝，熏着自己了'],
          ],
        ],
      },
    },
    {
      asks: ['ren_talk', '坐，这家店我开的，电话都是我接'],
      tips: '上滑女孩的包，|点击手机',
      cards: {
        xichen2: [
          '吸尘器',
          'vacuum',
          [
            ['nv_talk', '牛皮太大，先吸一吸'],
            ['ren_talk', '这条街也是我的'],
          ],
        ],
        shuiping: [
          '水平仪',
          'spiritLevel',
          [
            ['nv_talk', '量量你吹得平不平'],
            ['ren_talk', '很平，我专业的'],
          ],
        ],
        jiangbei: [
          '奖杯',
          'icon:trophy',
          [
            ['nv_talk', '吹牛第一名'],
            ['ren_talk', '谢谢，家里还有九个'],
          ],
        ],
      },
      deed: ['喂，老板，有人说店是他的'],
    },
  ],
  cues: {
    ask: { nv: 'daiji' },
    right: { nv: 'hao' },
    wrong: { nv: 'huai' },
    naozhong: { person5: { x: 190, y: -400 } },
    '8': { lou: true },
    did8: { nv: 'da' },
    win: { ban: true, nv: 'daiji' },
  },
  game: {
    scene1: encounter(1, ['aeroplane'], feet, {
      chou: group({ before_wazi: picture('stinkCloud', { at: [290, -370], size: 110 }) }),
      after_jinghua: picture('humidifier', { stands: [10, -415], size: 130, hidden }),
    }),
    scene2: encounter(2, ['street'], spits, {
      tan: group({ before_chuifeng: picture('splash', { at: [60, -395], size: 70 }) }),
      after_xichen: picture('vacuum', { stands: [0, -400], size: 150, hidden }),
    }),
    scene3: encounter(3, ['street'], loud, { che: picture('trainWall', { at: [0, -50] }) }),
    scene4: encounter(4, ['shop'], jumper),
    scene5: encounter(
      5,
      ['park'],
      lies,
      {
        yizi: picture('bench', { stands: [120, -420], size: 380 }),
        after_yinxiang: picture('loudspeaker', { stands: [20, -475], size: 125, hidden }),
      },
      [130, -375],
    ),
    scene6: encounter(6, ['stage'], knows, {
      mu: picture(film, { at: [0, 265] }),
      huairen: picture('icon:man-health-worker', { at: [-190, 285], size: 200 }),
    }),
    scene7: encounter(7, ['restaurant'], garlic, {
      after_fengshan: picture('fan', { stands: [20, -415], size: 230, hidden }),
    }),
    scene8: encounter(8, ['restaurant'], date, {
      after_xichen2: picture('vacuum', { stands: [0, -400], size: 150, hidden }),
      ban: figure(
        person('oldWoman', { mood: 'happy', slots: { wei: { icon: 'draw:apron', at: 'chest', size: 170 } } }),
        {
          at: [-15, -400],
          scale: 0.85,
          hidden,
        },
      ),
    }),
    lou: picture('icon:mobile-phone', { at: [-298, -176], size: 56, angle: 10, hidden }),
    nv: figure(nv, { at: [-200, -400], scale: 0.96 }),
    scene0: group({
      jia: picture(backdrop('bedroom')),
      nv2: figure(
        person('woman', {
          ...her,
          acts: { at_10001: { motion: 'happy', mood: 'joy' }, at_lose: { motion: 'cry', mood: 'cry' } },
        }),
        { at: [0, -400], scale: 1.05 },
      ),
    }),
  },
  boxes: {
    bao: touched([120, 120], { at: [-290, -215] }),
    dianhua: touched('icon:mobile-phone', { at: [-290, -120], size: 90, hidden }),
  },
});
