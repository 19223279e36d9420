// A sloth becomes a beauty for the boy on her bench, and he loves her at first sight. Her answer takes until the park closes.

import { animal, drawAnimal, drawCharacter, drawing, drawProp, moving, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { makeOverScene, together } from './makeOver.scene.ts';

const hidden = true;
/** A woman who is as small as the sloth, with her chin where its chin is. */
const SMALL = { at: [0, -448], scale: 0.8 } as const;
/** Its feet don't reach the ground. */
const SEATED = [0, -582] as const;
const her = { kind: 'woman', skin: 'fair', pose: 'sit' } as const;
const green = { kind: 'woman', skin: 'green', pose: 'sit' } as const;
const sloth = { body: { kind: 'sloth', pose: 'sit' } } as const;
const slothHead = drawing(() => drawAnimal({ ...sloth, slots: { face: { face: 'love' } } }, { hide: ['body'] }));
const slothBody = drawing(() => drawAnimal({ ...sloth, slots: {} }, { hide: ['head'] }));
const head = (body: typeof her | typeof green) =>
  drawing(() =>
    drawCharacter(
      { body, slots: { face: { face: 'love' }, hair: { hair: 'bob', color: 'brown' } } },
      { hide: ['body'] },
    ),
  );
const body = (who: typeof her | typeof green, isFurry: boolean) =>
  drawing(() =>
    drawCharacter(
      {
        body: who,
        slots: {
          clothes: { wear: 'sundress', color: 'pink' },
          shoes: { shoes: isFurry ? 'none' : 'heels', color: 'red' },
          ...(isFurry && {
            arms: { look: 'furryArms', color: '#8f7a66' } as const,
            legs: { look: 'legHair', color: 'brown' } as const,
          }),
        },
      },
      { hide: ['head'] },
    ),
  );
/** What is wrong stays in sight. */
const front = true;
const HEAD = { what: head(green), ...SMALL, on: ['fengtong'] } as const;

const boy = person('man', {
  hair: 'spiky',
  wears: 'cardigan',
  color: 'sky',
  pose: 'sit',
  acts: {
    shuohua: { motion: 'phone', mood: 'shocked' },
    lianhong: { motion: 'idle', mood: 'shy' },
    tu: { motion: 'no', mood: 'sick' },
    ai: { motion: 'give', mood: 'love' },
    pao: { motion: 'scared', mood: 'shocked' },
    tao: { motion: 'run', mood: 'shocked', pose: 'stand' },
    deng: { motion: 'idle', mood: 'sleepy' },
  },
});
const guard = person('policeman', { mood: 'sleepy', acts: { gan: { motion: 'point', mood: 'sleepy' } } });

export default makeOverScene({
  id: 26748,
  name: '树懒要变美女',
  title: '把树懒变成美女',
  loses: { at: 'end', tells: 'last' },
  levelType: '变美',
  who: 'nv',
  speaks: 'nv_talk',
  joint: '+',
  errorTipOf: (_step, tip) => `您的操作已失误，请重新开始（${tip}）`,
  view: {
    at: [0, -110],
    width: 740,
    of: {
      gongyuan: picture(backdrop('park')),
      changyi: picture('bench', { stands: [15, -400], size: 700 }),
      shulan: figure(animal('sloth', { mood: 'love', acts: { animation: { pose: 'sit' } } }), {
        at: [-165, -374],
        scale: 1.2,
      }),
      nansheng: figure(boy, { at: [190, -400], scale: 1 }),
    },
  },
  bubbles: {
    nv_talk: { at: [-170, 130], voice: 'girl' },
    nan_talk: { at: [190, 170], tail: 'right' },
    bao_talk: { at: [10, 225], voice: 'oldMan' },
  },
  lines: {
    '10001': ['nv_talk', '旁边的男生好帅，我要变身成美女撩他'],
    '10002': ['nan_talk', '兄弟我旁边居然坐了一个树懒'],
    '10003': ['nv_talk', '我其实有脸，全让毛挡住了'],
    win: ['nan_talk', '我对你一见钟情了'],
    win2: ['nv_talk', '我…'],
    win3: ['bao_talk', '关门了，剩下的字明天再说'],
    lose: ['nv_talk', '小哥哥我心悦你很久了'],
    lose2: ['nan_talk', '你不要过来啊！！！'],
  },
  steps: [
    {
      asks: '我需要个人类的头',
      tips: '步骤一：点选风筒',
      order: ['fengtong', 'shandian', 'quantou'],
      hides: ['tou'],
      cards: {
        fengtong: [
          '风筒',
          'hairDryer',
          '脸有了，身上全是毛，还没有腰',
          { what: head(green), at: [0, -404], scale: 0.8 },
        ],
        shandian: [
          '闪电',
          'icon:high-voltage',
          '劈得挺准，头发还在冒烟',
          [
            { what: slothHead, at: SEATED, front },
            { what: 'smoke', at: [0, -340], scale: 0.6, front },
          ],
        ],
        quantou: [
          '拳头',
          'icon:oncoming-fist',
          '你慢点，我还没来得及躲',
          [
            { what: slothHead, at: SEATED, front },
            { what: 'dizzy', at: [0, -330], front },
          ],
        ],
      },
    },
    {
      asks: '我需要个人类的身子',
      order: ['zhixiang', 'shengzi', 'tixudao'],
      tips: '步骤二：拖动绳子到剃须刀组合成曼妙人身，然后|点选曼妙人身',
      cards: {
        zhixiang: ['纸箱', 'carton', '这腰，装得下一台洗衣机', { what: 'carton', at: [0, 0], scale: 1.2, front }],
        shengzi: ['绳子', 'rope', '勒出腰了，毛从两头冒', { what: 'rope', at: [0, -90], scale: 0.6, front }],
        tixudao: [
          '剃须刀',
          'icon:razor',
          '剃了两小时，剃好一根',
          { what: drawProp('icon:razor'), at: [90, -130], front },
        ],
      },
      of: ['shengzi', 'tixudao'],
      made: {
        renshen: [
          '曼妙人身',
          together('rope', 'icon:razor'),
          '腰有了，明天扭，还缺又直又嫩的腿',
          [{ what: body(green, true), ...SMALL }, HEAD],
          ['shen', 'fengtong'],
        ],
      },
    },
    {
      asks: '我需要个人类的四肢',
      tips: '步骤三：点选大葱',
      order: ['jizhua', 'zhutui', 'dacong'],
      cards: {
        dacong: [
          '大葱',
          'springOnion',
          '又直又嫩，可人家是白里透红',
          [{ what: body(green, false), ...SMALL }, HEAD],
          ['renshen', 'shen', 'fengtong'],
        ],
        jizhua: ['鸡爪', 'chickenFoot', '路过一只鸡，管我叫妈', { what: drawProp('icon:rooster'), at: [95, -20] }],
        zhutui: ['猪腿', 'trotter', '走两步，就想找个泥坑', { what: 'trotter', at: [90, -20] }],
      },
    },
    {
      asks: '调理下皮肤颜色',
      order: ['taiyang', 'lajiao', 'mianfen'],
      tips: '步骤四：拖动面粉和辣椒组合成粉嫩的肤色，|点选粉嫩的肤色',
      cards: {
        taiyang: ['太阳', 'icon:sun', '晒熟了，闻着像烤红薯', { what: 'steam', at: [0, -330], scale: 0.6 }],
        lajiao: [
          '辣椒',
          'icon:hot-pepper',
          '脸没红，嘴里先喷火了',
          { what: 'fire', at: [56, -198], scale: 0.5, front },
        ],
        mianfen: ['面粉', 'sack', '刚抹白，一笑全掉下来了', { what: 'dust', at: [0, -230], scale: 0.6, front }],
      },
      of: ['lajiao', 'mianfen'],
      made: {
        fennen: [
          '粉嫩的肤色',
          together('icon:hot-pepper', 'sack'),
          '白里透红，就是有点想打喷嚏',
          [
            { what: body(her, false), ...SMALL },
            { what: head(her), ...SMALL, on: ['fengtong'] },
          ],
          ['dacong', 'renshen', 'shen', 'fengtong'],
        ],
      },
    },
    {
      asks: '增加一些装饰',
      order: ['xianglian', 'toushi', 'xiangshui'],
      halfway: '还少一样，他头都没抬',
      tips: '步骤五：拖动项链、头饰、香水组合成魅力四射套装，|点选魅力四射套装',
      cards: {
        xianglian: ['项链', 'necklace', '光有项链，像刚买菜回来', { what: 'necklace', at: [0, -198], scale: 0.5 }],
        toushi: [
          '头饰',
          'icon:ribbon',
          '光有这个，像份没拆的礼物',
          { what: drawProp('icon:ribbon'), at: [0, -300], front },
        ],
        xiangshui: ['香水', 'perfume', '光喷香水，蜜蜂先到了', { what: drawProp('icon:honeybee'), at: [80, -330] }],
      },
      of: ['xianglian', 'toushi', 'xiangshui'],
      made: {
        meili: [
          '魅力四射套装',
          together('necklace', 'icon:ribbon', 'perfume'),
          '准备好了，就等我转过头去',
          [
            { what: 'necklace', at: [0, -198], scale: 0.5 },
            { what: drawProp('icon:ribbon'), at: [34, -318], scale: 0.7 },
          ],
        ],
      },
    },
  ],
  cues: {
    '10002': { nan: 'shuohua' },
    '1': { nan: 'animation' },
    right: { nan: 'lianhong' },
    wrong: { nan: 'tu' },
    win: { nan: 'ai' },
    win2: { nan: 'deng', bai: false, ye: true },
    win3: { bao: true, baoan: 'gan' },
    lose2: { nan: 'pao' },
  },
  game: {
    bai: picture(backdrop('park')),
    ye: picture(backdrop('park', 'night'), { hidden }),
    // In front of the park's own bench.
    cong: picture('bush', { stands: [205, -380], size: 300 }),
    bao: group({ baoan: figure(guard, { at: [25, -330], scale: 0.9 }) }, { hidden }),
    yizi: picture('bench', { stands: [15, -400], size: 700 }),
    nv: figure(
      moving({ shen: { what: slothBody, at: SEATED }, tou: { what: slothHead, at: SEATED } }, { animation: 'sway' }),
      { at: [-165, -400], scale: 1.2 },
    ),
    nan: figure(boy, { at: [190, -400], scale: [-1, 1] }), // faces her
    before: group({
      lin: picture(backdrop('forest')),
      shu: picture('tree', { stands: [190, -420], scale: 1.5 }),
      lan: figure(animal('sloth', { mood: 'sleepy' }), { at: [-120, -440], scale: 1.2 }),
    }),
  },
});
