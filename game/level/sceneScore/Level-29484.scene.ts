// A flatmate has her first date in ten minutes, and everybody dresses her. She looks like somebody else in the end. He has been dressed by his, and they go for dumplings in slippers.

import { outfit, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { makeOverScene } from './makeOver.scene.ts';

const hidden = true;
const she = person('woman', {
  wears: 'pyjamas',
  color: 'sky',
  hair: 'tangled',
  mood: 'worried',
  acts: {
    xiao: { motion: 'happy', mood: 'joy' },
    ku: { motion: 'stomp', mood: 'cry' },
    zou: { motion: 'walk', mood: 'joy' },
    hai: { motion: 'still', mood: 'shocked' },
  },
});
const flatmate = person('woman', {
  wears: 'hoodie',
  color: 'green',
  hair: 'short',
  acts: { hao: { motion: 'clap', mood: 'joy' }, huai: { motion: 'coverEyes', mood: 'shocked' } },
});

export default makeOverScene({
  id: 29484,
  name: '室友要去约会',
  title: '帮室友打扮去约会',
  loses: { at: 'end', back: 'first' },
  levelType: '变美',
  who: 'nv',
  speaks: 'nv_talk',
  view: { at: [0, -40], width: 740 },
  bubbles: {
    nv_talk: { at: [-90, 165], voice: 'woman' },
    shi_talk: { at: [215, 95], tail: 'right', voice: 'woman' },
    nan_talk: { at: [190, 150], tail: 'right', voice: 'man' },
  },
  lines: {
    '10001': ['nv_talk', '还有十分钟，我连头都没梳'],
    '10002': ['shi_talk', '别慌，他说去公园划船，得能跑能跳'],
    win: ['nv_talk', '我好了，你是，你是他吗'],
    win2: ['nan_talk', '是我，我室友也给我打扮了两小时'],
    win3: ['nv_talk', '要不，咱俩换回拖鞋，去吃饺子'],
    lose: ['nan_talk', '你好，请问你看见我女朋友了吗'],
  },
  steps: [
    {
      asks: '头发先来，风一吹不能糊脸',
      hides: ['hair'],
      cards: {
        bianzi: ['编辫子', 'comb', '扎好了，八级风也不怕', { hair: 'braid' }],
        baozha: ['大波浪', 'hairDryer', '风一来，我就看不见船了', { hair: 'curly' }],
        guangtou: ['冲天辫', 'icon:ribbon', '这是约会，还是六一表演', { hair: 'twinTails' }],
      },
    },
    {
      asks: '衣服呢，要坐船的',
      hides: ['clothes'],
      cards: {
        qunku: ['碎花短裙', outfit('sundress'), '轻轻的，船都笑了', { wear: 'sundress' }],
        wanli: ['晚礼服', outfit('evening', { color: 'purple' }), '裙子比船还长', { wear: 'evening', color: 'purple' }],
        yurong: ['工作西装', outfit('suit'), '他以为我来收船票', { wear: 'suit' }],
      },
    },
    {
      asks: '鞋呢，船板可滑了',
      hides: ['shoes'],
      cards: {
        yundong: ['运动鞋', 'icon:running-shoe', '踩得稳，还能帮他划', { shoes: 'sneakers' }],
        gaogen: ['高跟鞋', 'icon:high-heeled-shoe', '咔，船底漏了个洞', { shoes: 'heels', color: 'red' }],
        tuoxie: ['拖鞋', 'slippers', '一只漂走了，它自己去约会了', { shoes: 'slippers' }],
      },
    },
    {
      asks: '太阳好大，脸上怎么办',
      cards: {
        caomao: ['草帽', 'icon:womans-hat', '又遮阳，又能扇风', { look: 'strawHat' }],
        mianmo: ['敷着面膜', 'sheetMask', '他问我是不是受伤了', { look: 'facePaint', color: 'white' }],
        kouhong: ['抹八层粉', 'compact', '一笑，掉了二两', { look: 'makeup' }],
      },
    },
    {
      asks: '手里得拿点什么吧',
      cards: {
        mianbao: [
          '喂鱼的面包',
          'icon:baguette-bread',
          '鱼吃一口，我吃一口',
          { icon: 'baguette-bread', at: 'handRight', size: 130 },
        ],
        shubao: ['电脑', 'laptop', '划着船，我还能加个班', { icon: 'draw:laptop', at: 'handRight', size: 130 }],
        santou: [
          '大喇叭',
          'icon:megaphone',
          '喂，你喜欢我吗，全湖都听见了',
          { icon: 'megaphone', at: 'handRight', size: 130 },
        ],
      },
    },
  ],
  cues: {
    right: { shi: 'hao', nv: 'xiao' },
    wrong: { shi: 'huai', nv: 'ku' },
    win: { shi: false, nan: true, nv: 'hai' },
    win3: { nv: 'zou' },
    lose: { shi: false, nan: true, nv: 'hai' },
  },
  game: {
    room: picture(backdrop('bedroom')),
    nv: figure(she, { at: [-90, -410], scale: 1.05 }),
    shi: figure(flatmate, { at: [220, -400], scale: 0.9 }),
    nan: figure(
      person('man', {
        wears: 'suit',
        hair: 'slick',
        slots: { hua: { icon: 'rose', at: 'handLeft', size: 110 }, jie: { look: 'topHat' } },
        mood: 'shy',
      }),
      { at: [200, -400], scale: 0.96, hidden },
    ),
  },
});
