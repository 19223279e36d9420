// The first to trip over the rope does the dishes, and a passing beauty blows him a kiss. He looks, and nearly
// trips. So his wife has seven steps to become the one he looks at. It works so
// well that he asks her where his wife is.

import { line, rect, shape } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { makeOverScene, together } from './makeOver.scene.ts';

/** From hand to hand, and under the feet. */
const swung = drawing(
  () =>
    line('-146,0 -136,170 -80,296 0,326 80,296 136,170 146,0', '#f08a2c', 8) +
    line('-146,-22 -146,12', '#3565c4', 15) +
    line('146,-22 146,12', '#3565c4', 15),
  () => ({ x: -156, y: -30, width: 312, height: 362 }),
);
const rope = { icon: swung, at: 'chest', size: 362, dy: 126, z: 1 } as const;
/** White shoes on white paper. */
const sneakers = drawing(
  () =>
    rect(-92, -70, 184, 142, '#8cc4f2', 22) +
    shape(
      [
        [-66, -46, 0.2],
        [-26, -46, 0.2],
        [-8, -20, 0.3],
        [40, -6, 0.5],
        [70, 14, 0.5],
        [70, 34, 0],
        [-70, 34, 0],
      ],
      '#ffffff',
    ) +
    rect(-74, 30, 150, 16, '#d5ddec', 8) +
    line('-18,-26 -34,-12', '#8cc4f2', 6) +
    line('0,-16 -14,-2', '#8cc4f2', 6) +
    line('20,-10 8,4', '#8cc4f2', 6),
  () => ({ x: -92, y: -70, width: 184, height: 142 }),
);

const lady = person('woman', {
  wears: 'nothing',
  shoes: 'none',
  hair: 'none',
  mood: 'worried',
  slots: {
    pang: { body: 'fat' },
    yi: { wear: 'playsuit', color: 'pink', build: 'fat' },
    fa: { hair: 'tangled', color: 'chestnut' },
    xie: { shoes: 'slippers' },
    shouxue: { shoes: 'boots', color: 'green', build: 'slim', hidden: true },
    yanquan: { look: 'eyeBags' },
    mei: { look: 'monobrow' },
    hu: { look: 'moustache' },
    sheng: rope,
  },
  acts: {
    animation: { motion: 'hop', mood: 'worried' },
    xiao: { motion: 'handsOnHips', mood: 'smug' },
    shu: { motion: 'stomp', mood: 'angry', hides: ['sheng'] },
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
    pa: { motion: 'hop', mood: 'scared' },
    dao: { motion: 'faint', mood: 'love', hides: ['sheng'] },
    wen: { motion: 'talk', mood: 'love', hides: ['sheng'] },
    zuo: { motion: 'still', mood: 'shocked', hides: ['sheng'] },
  },
});
const passer = person('beauty', {
  wears: 'modern',
  mood: 'smug',
  slots: { ji: { icon: 'mobile-phone', at: 'handLeft', size: 60 } },
  acts: {
    animation: { motion: 'idle', mood: 'smug' },
    fei: { motion: 'wave', mood: 'kiss' },
    jing: { motion: 'still', mood: 'shocked' },
  },
});

const hidden = true;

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
    nan_talk: { at: [-35, 70] },
    nv2_talk: { at: [-295, 60], voice: 'girl' },
    nv_talk: { at: [200, 95], tail: 'right' },
  },
  lines: {
    '10001': ['nan_talk', '九十八，九十九，谁先绊倒谁洗碗'],
    '10002': ['nv2_talk', '帅哥跳得真高，送你个飞吻'],
    '10003': ['nv_talk', '他一看美女就乱，那我得变美'],
    win: ['nv2_talk', '帅哥，你看哪呢，绳子绳子'],
    win2: ['nan_talk', '美女，你看见我老婆没'],
    win3: ['nv_talk', '看见了，她让你去洗碗'],
    lose: ['nv2_talk', '碗她洗，咱俩喝奶茶去'],
    lose2: ['nv_talk', '三个人的碗，还有奶茶杯'],
  },
  steps: [
    {
      asks: '陪他看球到三点，黑眼圈比眼睛大',
      cards: {
        huanggua: ['黄瓜', 'icon:cucumber', '敷完顺手吃了，黑眼圈没了', undefined, ['yanquan']],
        shanfen: ['闪粉', 'sparkles', '黑眼圈会发光，晚上不用开灯', { icon: 'sparkles', at: 'face', size: 80 }],
        kafei: ['咖啡', 'icon:hot-beverage', '人精神了，黑眼圈也精神了'],
      },
    },
    {
      asks: '头发一跳就糊嘴里',
      hides: ['fa'],
      cards: {
        faquan: ['发圈', 'hairTie', '马尾一甩一甩，他跟着点头', { hair: 'ponytail', color: 'chestnut' }],
        tuizi: ['推子', 'shaver', '不糊嘴了，他问我是哪个庙的'],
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
      asks: '儿子趁我睡着，画了眉毛和胡子',
      hides: ['mei', 'hu'],
      cards: {
        maojin: ['湿毛巾', 'towel', '擦干净了，他回头看了一眼'],
        jiaodai: ['胶带', 'tape', '刺啦一下，脸也跟着红了', { look: 'redBrows' }],
        titou: ['剃须刀', 'icon:razor', '胡子是画的，口子是真的', { look: 'plaster' }],
      },
    },
    {
      asks: '眼睛没精神，他以为我边跳边睡',
      cards: {
        yinxing: ['美瞳', 'icon:eye', '眨一下，他漏数两个', { look: 'makeup' }],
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
      asks: '我一落地就啪啪响，像自己给自己鼓掌',
      hides: ['xie'],
      cards: {
        qiuxie: ['白球鞋', sneakers, '落地没声，他还以为要开球了', { shoes: 'sneakers', color: 'white' }],
        gaogen: ['高跟鞋', 'icon:high-heeled-shoe', '跳一下，地上两个洞', { shoes: 'heels', color: 'red' }],
        yuxue: ['大雨靴', 'rainBoots', '一蹦一声咕叽', { shoes: 'boots', color: 'green', build: 'fat' }],
      },
    },
    {
      asks: '胳膊喘，腿喘，腰也喘，一样没练',
      tips: '拖动哑铃、瑜伽垫和自行车合成一张，|选“全套锻炼”',
      cards: {
        yaling: ['哑铃', 'dumbbell', '光练胳膊，腿说不认识我', { look: 'sweat' }],
        dianzi: ['瑜伽垫', 'yogaMat', '躺上去就不想起来了', { look: 'sweat' }],
        danche: ['自行车', 'icon:bicycle', '骑太远，打车回来的', { look: 'sweat' }],
      },
      of: ['yaling', 'dianzi', 'danche'],
      halfway: '还少一样，练了一半就喘',
      made: {
        duanlian: [
          '全套锻炼',
          together('dumbbell', 'yogaMat', 'icon:bicycle'),
          '三样一起练，能跳到明天早上',
          [{ body: 'slim' }, { wear: 'playsuit', color: 'pink', build: 'slim' }],
          ['pang', 'yi', 'yuxue'],
        ],
      },
    },
    {
      asks: '最后一招，啥能让他连觉都不睡',
      hides: ['sheng'],
      cards: {
        lanqiu: ['篮球', 'icon:basketball', '球一举，他忘了数到几', { icon: 'basketball', at: 'handLeft', size: 80 }],
        changsheng: ['长绳', 'skippingRope', '越甩越长，差点把我自己绊倒', { ...rope, size: 430, dy: 150 }],
        jianzi: [
          '毽子',
          'shuttlecock',
          '落头发上了，他问要不要梯子',
          { icon: 'draw:shuttlecock', at: 'head', size: 80 },
        ],
      },
    },
  ],
  cues: {
    '10002': { nv2: 'fei', nan: 'kan' },
    '10003': { nv2: 'animation', nan: 'bukan' },
    right: { nan: 'kan' },
    wrong: { nan: 'bukan' },
    fangdajing: { nan: 'pa' },
    '5': { nan: 'bukan' },
    win: { nan: { x: -100, does: 'dao' }, nv2: 'jing', diao: true },
    win2: { nan: 'wen' },
    win3: { nv: 'xiao', nan: 'zuo' },
    lose: { nv2: 'fei', nan: 'kan' },
    lose2: { nan: false, nv2: false, nv: 'shu' },
  },
  game: {
    park: picture(backdrop('park')),
    nv2: figure(passer, { at: [-300, -380], scale: 0.76 }),
    diao: picture('skippingRope', { stands: [-40, -450], size: 130, hidden }),
    nan: figure(man, { at: [-55, -395], scale: 0.8 }),
    nv: figure(lady, { at: [200, -395], scale: 0.86 }),
  },
});
