// A toilet becomes a man for the girl it loves. She thinks him handsome, and then she is in urgent need of her toilet.

import { line, oval, rect, repeat } from '../../../art/draw.ts';
import { byItself, drawCharacter, drawing, drawProp, moving, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { makeOverScene } from './makeOver.scene.ts';

/** People are drawn with their feet at 560. */
const UPRIGHT = [0, -560] as const;
const china = { kind: 'man', skin: 'pale' } as const;
const man = { kind: 'man' } as const;
const headOf = (body: typeof china | typeof man) =>
  drawing(() => drawCharacter({ body, slots: { face: { face: 'happy' } } }, { hide: ['body'] }));
const bodyOf = (body: typeof china | typeof man, wear: 'shorts' | 'suit') =>
  drawing(() =>
    drawCharacter(
      {
        body: { ...body, ...(wear === 'shorts' && { build: 'muscular' }) },
        slots: {
          clothes: { wear, color: wear === 'shorts' ? 'red' : 'navy' },
          shoes: { shoes: 'loafers', color: 'black' },
        },
      },
      { hide: ['head'] },
    ),
  );
/** What is wrong stays in sight. */
const front = true;
const HAIR = byItself({ hair: 'slick', color: 'black' });
/** As large as a head, so that any hair fits it. */
const asHead = (icon: 'icon:shower' | 'icon:garlic') => {
  const what = drawProp(icon);
  return { what, at: [0, -305], scale: 160 / what.box().height, front } as const;
};
const brush = drawing(
  () =>
    rect(-6, -150, 12, 110, '#8fc7ea', 6) +
    oval(0, -30, 26, 32, '#ffffff') +
    repeat(5, i => line(`${-24 + i * 3},${-50 + i * 10} ${24 - i * 3},${-46 + i * 10}`, '#b9d9ee', 4)),
  () => ({ x: -28, y: -152, width: 56, height: 156 }),
);
const RAISED = { what: drawProp('toilet', { open: true }), at: [0, -112], scale: 1.1 } as const;
const FACE = { what: 'plainFace', at: [0, -190], scale: 0.9 } as const;

const toilet = moving(
  {
    matong: { what: drawProp('toilet', { open: true }), scale: 1.1 },
    lian: { what: 'plainFace', at: [0, -76], scale: 0.9 },
  },
  { animation: 'sway', xihuan: 'hop', gaoxing: 'hop', shuohua: 'shake' },
);
const girl = person('woman', {
  wears: 'pyjamas',
  color: 'pink',
  hair: 'long',
  hairColor: 'brown',
  slots: { mojing: { look: 'sunglasses', hidden: true } },
  acts: {
    xihuan: { motion: 'clap', mood: 'love' },
    buhao: { motion: 'no', mood: 'disgusted' },
    pao: { motion: 'scared', mood: 'shocked' },
    ji: { motion: 'carry', mood: 'worried' },
    nie: { motion: 'pinchNose', mood: 'disgusted' },
    mo: { motion: 'no', mood: 'bored', shows: ['mojing'] },
    zhao: { motion: 'lookAround', mood: 'shocked' },
  },
});

export default makeOverScene({
  id: 26747,
  name: '马桶也想恋爱',
  title: '把马桶变成帅哥',
  loses: { at: 'end', back: 'first', offer: '点击复活按钮，即可回到首次操作失误的时候', tells: 'last' },
  levelType: '变美',
  who: 'nan',
  speaks: 'nan_talk',
  view: {
    at: [0, -130],
    width: 700,
    of: {
      yushi1: picture(backdrop('washroom')),
      nan1: figure(toilet, { at: [-110, -300], scale: 1.6 }),
      nv1: figure(girl, { at: [170, -480], scale: 0.92 }),
    },
  },
  bubbles: {
    nan_talk: { at: [-150, 215], who: 'zui', voice: 'man' },
    nv_talk: { at: [225, 130], tail: 'right', voice: 'girl' },
  },
  lines: {
    '10001': ['nan_talk', '这个小姐姐真好看，真想她用我上厕所'],
    '10002': ['nan_talk', '我要先变成人迷倒她'],
    win: ['nv_talk', '你真好看'],
    win2: ['nv_talk', '等我一下，我先上个厕所'],
    win3: ['nv_talk', '咦，我家马桶呢'],
    lose: ['nan_talk', '嗨，美女你要上厕所吗？'],
    lose2: ['nv_talk', '你不要过来啊！！'],
  },
  steps: [
    {
      asks: '我需要正常的脚',
      hides: ['matong', 'lian'],
      cards: {
        shuangjiao: [
          '双脚',
          'shortLegs',
          '站起来才看见，墙上有镜子',
          [{ what: 'shortLegs', scale: 1.1 }, RAISED, FACE],
        ],
        lunxie: [
          '轮滑鞋',
          'icon:roller-skate',
          '一冲水，我就往后溜',
          [
            { what: drawProp('icon:roller-skate'), at: [-58, 14], scale: 1.5, front },
            { what: drawProp('icon:roller-skate'), at: [58, 14], scale: 1.5, front },
            RAISED,
            FACE,
          ],
        ],
        yizitui: [
          '桌腿',
          'tableLegs',
          '谁见了都想往我头上放碗筷',
          [{ what: 'tableLegs', scale: 1.1, front }, RAISED, FACE],
        ],
      },
    },
    {
      asks: '我需要正常的手',
      cards: {
        shuangshou: ['双手', 'twoArms', '以后冲水，我自己按', { what: 'twoArms', at: [0, -142], scale: 0.84 }],
        matongshua: [
          '马桶刷',
          brush,
          '一激动，就想给自己挠痒',
          [
            { what: brush, at: [-92, -110], front },
            { what: brush, at: [92, -110], front },
          ],
        ],
        shuilongtou: [
          '水龙头',
          'faucet',
          '握个手，顺便帮她洗了手',
          [
            { what: 'faucet', at: [-120, -130], front },
            { what: 'faucet', at: [120, -130], front },
          ],
        ],
      },
    },
    {
      asks: '我需要帅气的头',
      hides: ['shuangjiao_3', 'lunxie_4', 'yizitui_3'],
      cards: {
        shuaitou: ['帅哥头', headOf(china), '原来我住的地方是这个味', { what: headOf(china), at: UPRIGHT }],
        huasa: ['花洒头', 'icon:shower', '一看见她，我就哗哗冒汗', asHead('icon:shower')],
        suantou: ['大蒜头', 'icon:garlic', '头是有了，她捏着鼻子', asHead('icon:garlic')],
      },
    },
    {
      asks: '我需要一个得体的发型',
      cards: {
        beitou: ['大背头', HAIR, '抹了三斤发油，帽子戴不住', { what: HAIR, at: [0, -566] }],
        tuoba: ['拖把头', 'mop', '一低头，地就干净了', { what: 'mop', at: [0, -400], scale: 0.7, front }],
        xilan: [
          '西兰花',
          'icon:broccoli',
          '烫得挺贵，就是招兔子',
          { what: drawProp('icon:broccoli'), at: [0, -440], front },
        ],
      },
    },
    {
      asks: '我需要个好身材',
      cards: {
        yaling: [
          '哑铃',
          'dumbbell',
          '腰有了，就是白得晃眼',
          [
            { what: bodyOf(china, 'shorts'), at: UPRIGHT },
            { what: headOf(china), at: UPRIGHT, on: ['shuaitou'] },
            { what: HAIR, at: [0, -566], on: ['beitou'] },
          ],
          ['shuangjiao', 'lunxie_3', 'yizitui_2', 'shuangshou'],
        ],
        shuitong: [
          '水桶',
          'icon:bucket',
          '水桶腰，还带个把手',
          { what: drawProp('icon:bucket'), at: [0, -130], front },
        ],
        lunquan: [
          '救生圈',
          'icon:ring-buoy',
          '我天天见水，用不着这个',
          { what: drawProp('icon:ring-buoy'), at: [0, -190], front },
        ],
      },
    },
    {
      asks: '我需要个漂亮皮肤',
      cards: {
        taiyang: [
          '晒太阳',
          'icon:sun',
          '晒黑了一点，终于不反光了',
          [
            { what: bodyOf(man, 'shorts'), at: UPRIGHT, on: ['yaling'] },
            { what: headOf(man), at: UPRIGHT, on: ['shuaitou'] },
            { what: HAIR, at: [0, -566], on: ['beitou'] },
          ],
          ['yaling', 'yaling_2', 'yaling_3', 'shuaitou', 'beitou'],
        ],
        mianmo: ['面膜', 'sheetMask', '更白了，晚上能当小夜灯', { what: 'sparkles', at: [0, -230], front }],
        jieceling: ['洁厕灵', 'detergent', '更亮了，她戴上了墨镜', { what: 'sparkles', at: [0, -250], front }],
      },
    },
    {
      asks: '我需要穿个衣服',
      cards: {
        xizhuang: [
          '西装',
          'suit',
          '扣好了，咦，她怎么捂着肚子',
          [
            { what: bodyOf(man, 'suit'), at: UPRIGHT },
            { what: headOf(china), at: UPRIGHT, on: ['shuaitou'] },
            { what: headOf(man), at: UPRIGHT, on: ['taiyang', 'shuaitou'] },
            { what: HAIR, at: [0, -566], on: ['beitou'] },
          ],
          ['yaling', 'taiyang', 'shuangjiao', 'lunxie_3', 'yizitui_2', 'shuangshou'],
        ],
        yulian: ['浴帘', 'curtains', '拉上以后，有人敲门问有没有人', { what: 'curtains', at: [0, -20], scale: 0.5 }],
        baoxianmo: ['保鲜膜', 'clingFilm', '裹了八层，她问我放了几天', { what: 'clingFilm', at: [0, -200] }],
      },
    },
    {
      asks: '我需要带些什么表达我的心意',
      cards: {
        zhijin: [
          '卫生纸',
          'icon:roll-of-paper',
          '她一看，眼睛都亮了',
          { what: drawProp('icon:roll-of-paper'), at: [80, -190] },
        ],
        xianhua: ['鲜花', 'icon:bouquet', '她捂着肚子，腾不出手接', { what: drawProp('icon:bouquet'), at: [80, -190] }],
        chuaizi: ['马桶吸', 'icon:plunger', '我家传了三代的宝贝', { what: drawProp('icon:plunger'), at: [85, -170] }],
      },
    },
  ],
  cues: {
    '10002': { nan: 'xihuan' },
    '1': { nan: 'animation' },
    right: { nv: 'xihuan' },
    suantou: { nv: 'nie' },
    jieceling: { nv: 'mo' },
    xizhuang: { nv: 'ji' },
    xianhua: { nv: 'ji' },
    '8': { nv: 'ji' },
    wrong: { nv: 'buhao' },
    win: { nv: 'xihuan', nan: 'gaoxing' },
    win2: { nv: 'ji', nan: 'animation' },
    win3: { nv: 'zhao', nan: 'shuohua' },
    lose: { nan: 'gaoxing' },
    lose2: { nv: { x: 315, does: 'pao' } },
  },
  game: {
    yushi: picture(backdrop('washroom')),
    nan: figure(toilet, { at: [-110, -405], scale: 1.1 }),
    // Where he speaks: higher with legs, and with a head.
    zui: area([170, 120], { at: [-110, -190] }),
    nv: figure(girl, { at: [215, -395], scale: 0.92 }),
    // She is on her way.
    before: group({
      zoulang: picture(backdrop('hallway')),
      nv0: figure(girl, { at: [0, -430] }),
    }),
  },
});
