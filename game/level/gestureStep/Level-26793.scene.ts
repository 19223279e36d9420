// A spirit out of a teapot grants six wishes, and each flickers past faster than the last. The first month is free.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, button, component, figure, fitted, group, picture, words } from '../../../workshop/kit/index.ts';
import { chapter } from '../eventScene/chapters.scene.ts';
import { eventScene } from '../eventScene/eventScene.scene.ts';

const hidden = true;
const floats = [component('NodeAnimation', { motion: 'float', size: 14, seconds: 3 })];

const whiteHorse = drawProp('horse', { color: 'white' });

const girl = person('woman', {
  hair: 'bun',
  hairColor: 'brown',
  wears: 'pyjamas',
  color: 'grey',
  mood: 'shocked',
  slots: {
    yi0: { wear: 'overalls', hidden },
    yi1: { wear: 'trenchCoat', hidden },
    yi2: { wear: 'princess', color: 'pink', hidden },
    fa0: { hair: 'messy', color: 'green', hidden },
    fa1: { hair: 'long', color: 'black', hidden },
    fa2: { hair: 'curly', color: 'pink', hidden },
  },
  acts: {
    at_10002: { motion: 'clap', mood: 'joy' },
    at_ask1: { motion: 'pray', mood: 'love' },
    at_1: { motion: 'dance', mood: 'joy' },
    at_bad: { motion: 'no', mood: 'worried' },
    at_ask3: { motion: 'pray', mood: 'happy' },
    at_6: { motion: 'jump', mood: 'joy' },
    at_win: { motion: 'happy', mood: 'love' },
    at_win2: { motion: 'still', mood: 'shocked' },
    at_lose: { motion: 'cry', mood: 'cry' },
  },
});
const genie = person('man', {
  skin: 'blue',
  wears: 'suit',
  color: 'purple',
  hair: 'topknot',
  hairColor: 'black',
  mood: 'smug',
  slots: { hu: { look: 'moustache', color: 'black' } },
  acts: { at_10002: { motion: 'bow', mood: 'happy' }, at_win2: { motion: 'give', mood: 'wink' } },
});

/** The three looks of a wish, of which one is seen at a time. */
const looks = <const N extends string>(name: N, pictures: readonly Parameters<typeof picture>[0][], size: number) =>
  group(
    Object.fromEntries(
      pictures.map((what, i) => [
        `${name}_${i}`,
        picture(what, { size: fitted(what, size), hidden, ...(what === 'icon:castle' && { tint: '#ffd452' }) }),
      ]),
    ),
    { hidden },
  );

export default eventScene({
  id: 26793,
  name: '六个愿望要快',
  title: '愿望对了，就点实现',
  loses: { at: 'end' },
  levelType: '动脑',
  view: { at: [0, -100], width: 740 },
  bubbles: {
    nv_talk: { at: [-170, 95], voice: 'woman' },
    shen_talk: { at: [250, 110], tail: 'right', voice: 'man', mood: 'smug' },
  },
  lines: {
    '10001': ['nv_talk', '泡个茶，咋泡出个神仙'],
    '10002': ['shen_talk', '神灯在维修，六个愿望照送'],
    ask1: ['nv_talk', '我想要一条舞会裙'],
    ask2: ['nv_talk', '我想要女神那样的黑长直'],
    ask3: ['nv_talk', '我想骑白马去舞会'],
    ask4: ['nv_talk', '我想看一场雪'],
    ask5: ['nv_talk', '我想住金光闪闪的城堡'],
    ask6: ['nv_talk', '我想要花不完的钱'],
    slip: ['shen_talk', '钱最滑头，先按住它'],
    bad1: ['nv_talk', '穿这身，舞会让我去后厨'],
    bad2: ['nv_talk', '这发型，鸟都想租'],
    bad3: ['nv_talk', '骑它到那，舞会都散了'],
    bad4: ['nv_talk', '说好的雪呢'],
    bad5: ['nv_talk', '这房子，进门得排队'],
    bad6: ['nv_talk', '这个能花吗'],
    win: ['nv_talk', '这就是我梦里的日子'],
    win2: ['shen_talk', '免费一个月，下月自动续费'],
    lose: ['nv_talk', '愿望全走样了'],
    lose2: ['shen_talk', '手慢了，不退不换'],
  },
  vain: {
    shenxian: ['shen_talk', '别点我，点下面的实现'],
    nv: ['nv_talk', '等对的出来，再点实现'],
    btnClick: 'slip',
  },
  steps: chapter(1, [
    {
      id: 1,
      tips: '在小美的裙子变成舞会裙时点击“实现”按钮。',
      errorTips: '您已操作失误，请重新开始游戏',
      says: ['nv_talk', '就是它，转起来像朵花'],
    },
    {
      id: 2,
      tips: '在小美的发型变成黑长直时点击“实现”按钮。',
      errorTips: '您已操作失误，请重新开始游戏',
      says: ['nv_talk', '真顺，风都不敢乱吹'],
    },
    {
      id: 3,
      tips: '在云里出现白马时点击“实现”按钮。',
      errorTips: '您已操作失误，请重新开始游戏',
      says: ['nv_talk', '马到就行，王子不用来'],
    },
    {
      id: 4,
      tips: '在云里出现雪花时点击“实现”按钮。',
      errorTips: '您已操作失误，请重新开始游戏',
      says: ['nv_talk', '下雪了，明天不上班'],
    },
    {
      id: 5,
      tips: '在云里出现金城堡时点击“实现”按钮。',
      errorTips: '您已操作失误，请重新开始游戏',
      says: ['nv_talk', '房子真大，上厕所得骑马'],
    },
    {
      id: 6,
      tips: '长按地面的财宝，再点击“实现”按钮。',
      errorTips: '您已操作失误，请重新开始游戏',
      says: ['nv_talk', '奶茶终于能加两份料了'],
    },
  ]),
  game: {
    home: picture(backdrop('room', 'evening')),
    after_5: picture(backdrop('palace'), { hidden }),
    after_4: group(
      Object.fromEntries(
        [-330, -210, -60, 90, 210, 330].map((x, i) => [
          `flake${i}`,
          picture('icon:snowflake', { at: [x, 330 - (i % 3) * 120], size: 56, has: floats }),
        ]),
      ),
      { hidden },
    ),
    yun: picture('cloud', { at: [40, 240], size: 300, hidden }),
    steps: group(
      {
        step3: looks('ma', ['icon:snail', 'icon:pig', whiteHorse], 120),
        step4: looks('tian', ['icon:snowflake', 'icon:umbrella-with-rain-drops', 'icon:sun'], 120),
        step5: looks('fang', ['icon:castle', 'icon:tent', 'icon:hut'], 130),
      },
      { at: [40, 235] },
    ),
    after_3: picture(whiteHorse, { stands: [65, -430], size: 200, hidden }),
    hu: picture('icon:teapot', { at: [255, -480], size: 150 }),
    shenxian: figure(genie, { at: [255, -400], scale: 0.86, has: floats }),
    nv: figure(girl, { at: [-190, -440], scale: 0.98 }),
    longClick6: group(
      {
        step6: looks('bao', ['icon:money-bag', 'icon:rock', 'icon:fish-cake-with-swirl'], 140),
        click: group({}),
      },
      { at: [-240, -560], size: [170, 160], hidden },
    ),
    btnClick: group(
      {
        anniu: button('实现', [270, 120], {}, { letters: 52 }),
        click: group({}),
        kanban: words('', { letters: 34, color: '#ffffff', rim: '#4a3558' }, { at: [0, 88], size: [300, 44] }),
      },
      { at: [20, -585], size: [270, 120], hidden },
    ),
  },
});
