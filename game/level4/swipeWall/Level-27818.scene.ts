// The holidays are over, and nobody leaves grandmother's mountain with empty hands. At last the girl sits on the bus, and grandmother drives it.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { dressUpScene } from '../../level/flyingPanel/dressUp.scene.ts';

const girl = person('woman', {
  hair: 'bob',
  hairColor: 'black',
  wears: 'casual',
  color: 'sky',
  shoes: 'sneakers',
  slots: { bao: { icon: 'luggage', at: 'handRight', size: 110 } },
  acts: {
    at_start: { motion: 'wave', mood: 'happy' },
    at_over: { motion: 'run', mood: 'joy' },
    at_won: { motion: 'talk', mood: 'happy' },
    at_won_2: { motion: 'still', mood: 'shocked' },
    at_lost: { motion: 'still', mood: 'shocked' },
    at_lost_2: { motion: 'still', mood: 'cry' },
  },
});
const grandmother = person('oldWoman', {
  wears: 'cardigan',
  color: 'wine',
  slots: {
    wan: { icon: 'steaming-bowl', at: 'handRight', size: 100 },
    mao: { look: 'captainHat', hidden: true },
  },
  acts: {
    at_start_2: { motion: 'give', mood: 'happy' },
    at_right: { motion: 'cry', mood: 'cry' },
    at_wrong: { motion: 'clap', mood: 'joy' },
    drives: { motion: 'idle', mood: 'happy', shows: ['mao'], hides: ['wan'] },
    at_won: { motion: 'idle', mood: 'happy', shows: ['mao'], hides: ['wan'] },
    at_won_2: { motion: 'wave', mood: 'joy', shows: ['mao'], hides: ['wan'] },
    at_lost: { motion: 'give', mood: 'joy' },
  },
});

export default dressUpScene({
  id: 27818,
  name: '逃出大山',
  title: '从热情的村里回城去',
  levelType: '搞笑',
  view: { at: [60, -165], width: 700 },
  bubbles: {
    nv_talk: { at: [0, 0], voice: 'woman' },
    nai_talk: { at: [275, -100], tail: 'right', voice: 'oldWoman' },
    nv_talk2: { at: [-170, -10], voice: 'woman' },
    nai_talk2: { at: [200, -40], tail: 'right', voice: 'oldWoman', mood: 'happy' },
  },
  speaks: 'nv_talk',
  lines: {
    start: ['nv_talk', '奶奶，假期完了，我回城里了'],
    start_2: ['nai_talk', '不急，吃完这碗再走'],
    over: ['nv_talk', '行李抱稳，冲上车'],
    won: ['nv_talk2', '师傅，去城里，越快越好'],
    won_2: ['nai_talk2', '坐稳，奶奶也去住两个月'],
    lost: ['nai_talk2', '末班车走了，锅里还有半只鹅'],
    lost_2: ['nv_talk2', '我上个月也是这么留下的'],
    nothing: ['nai_talk', '站着干啥，坐下再吃点'],
  },
  steps: [
    {
      asks: '奶奶又盛一碗，坐下吃就走不了',
      left: ['说吃饱了', 'icon:face-savoring-food', ['nai_talk', '瘦成这样还饱，再添一勺']],
      right: ['说打包带走', 'pot', '锅也让我端走了', { icon: 'draw:pot', at: 'handLeft', size: 110 }],
      answer: 'right',
    },
    {
      asks: '大姨抱着鸡堵路，不收不让走',
      left: ['收下鸡', 'icon:chicken', '鸡坐我头上，路让开了', { icon: 'chicken', at: 'head', size: 120, dy: -25 }],
      right: [
        '说不要',
        'icon:raised-hand',
        '她转身又回去抱了两只',
        { icon: 'hatching-chick', at: 'head', size: 100, dy: -25 },
      ],
      answer: 'left',
    },
    {
      asks: '三叔要开拖拉机送，比走路还慢',
      left: ['坐上去', 'icon:tractor', '突突了半天，还在他家院里'],
      right: [
        '说晕车',
        'icon:tangerine',
        '他放我走了，外加一串橘子',
        { icon: 'tangerine', at: 'chest', size: 80, dy: 30 },
      ],
      answer: 'right',
    },
    {
      asks: '腊肉挂得像门帘，往两边划开',
      left: ['腊肉', 'braisedMeat', '摘一条，掉下来一整排'],
      right: ['香肠', 'sausage', '二舅说，不拿就是看不起猪'],
      third: ['出村的路', 'icon:motorway', '路有了，脖子上也挂满了', { look: 'necklace', color: 'wine' }],
      opening: 'away',
      answer: 'third',
    },
    {
      asks: '狗咬着行李不放，双击左边换个东西',
      left: ['空手', 'icon:open-hands', '它叼着箱子跑回奶奶家了'],
      right: ['讲道理', 'icon:speech-balloon', '它听完，换了个角咬'],
      third: ['肉骨头', 'icon:bone', '松口了，改咬骨头了'],
      opening: 'double',
      answer: 'third',
    },
    {
      asks: '末班车要走了，司机是奶奶带大的',
      left: ['使劲追', 'icon:running-shoe', '背着锅和鸡，跑不过蜗牛'],
      right: ['喊奶奶来了', 'icon:loudspeaker', '车倒回来了，还给我擦了座'],
      answer: 'right',
    },
  ],
  s1: {
    village: picture(backdrop('village')),
    nai: figure(grandmother, { at: [285, -500], scale: 0.82 }),
    nv: figure(girl, { at: [-20, -540] }),
  },
  s2: {
    road: picture(backdrop('forest')),
    bus: picture('bus', { stands: [0, -560], size: 720 }),
    nai2: figure(grandmother, { at: [200, -600], scale: 0.9, starts: 'drives' }),
    jiesuan_nv: figure(girl, { at: [-170, -600], scale: 0.9 }),
  },
});
