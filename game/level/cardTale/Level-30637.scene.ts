// Her first visit to his parents, who say the opposite of what they mean. When she is gone everybody can be himself again. She forgot her phone.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried, makeOverScene } from '../sceneScore/makeOver.scene.ts';

const hidden = true;
const her = person('woman', {
  hair: 'ponytail',
  wears: 'sundress',
  color: 'yellow',
  slots: {
    hong: { icon: 'red-envelope', at: 'handRight', size: 84, hidden },
  },
  acts: {
    daiji: { motion: 'idle', mood: 'shy' },
    hao: { motion: 'bow', mood: 'happy' },
    huai: { motion: 'wave', mood: 'joy' },
    na: { motion: 'idle', mood: 'joy', shows: ['hong'] },
  },
});
const parent = {
  daiji: { motion: 'idle', mood: 'happy' },
  hao: { motion: 'clap', mood: 'joy' },
  huai: { motion: 'still', mood: 'shocked' },
} as const;
const mother = person('mother', {
  color: 'wine',
  hair: 'curly',
  acts: { ...parent, gei: { motion: 'argue', mood: 'happy' } },
});
const father = person('father', {
  wears: 'suit',
  color: 'navy',
  hair: 'balding',
  slots: { jing: { look: 'glasses' } },
  acts: parent,
});
const relaxed = { daiji: { motion: 'laugh', mood: 'joy' }, leng: { motion: 'scared', mood: 'shocked' } } as const;

export default makeOverScene({
  id: 30637,
  name: '第一次见家长',
  title: '听懂他爸妈的客气话',
  loses: { at: 1, back: 'step' },
  levelType: '动脑',
  who: 'nv',
  speaks: 'nv_talk',
  view: { at: [0, 10], width: 740 },
  bubbles: {
    nv_talk: { at: [-215, 190], voice: 'woman' },
    ma_talk: { at: [60, 196], tail: 'right', voice: 'oldWoman' },
    ba_talk: { at: [165, 186], tail: 'right', voice: 'oldMan' },
    nan_talk: { at: [-200, 160], voice: 'man' },
  },
  vain: {
    hongbao: ['ma_talk', '别急，先进屋'],
    shou: { ba: ['ba_talk', '握过手了，握了三回了'] },
  },
  lines: {
    '10001': ['nv_talk', '第一次见他爸妈，手心全是汗'],
    '10002': ['nv_talk', '他说他家人，从来不说真心话'],
    win: ['ma_talk', '可算走了，还是睡衣舒服'],
    win2: ['ba_talk', '领带勒了三小时，终于能喘气了'],
    win3: ['nan_talk', '妈，她手机忘拿了，在门口'],
    lose: ['ma_talk', '这孩子，真实在'],
    lose2: ['ba_talk', '太实在了，我去趟厕所'],
  },
  steps: [
    {
      asks: ['ma_talk', '人来就行，还带什么东西'],
      cards: {
        shuiguo: ['一篮水果', 'icon:grapes', '顺手买的，也就挑了三小时'],
        kongdai: ['空袋子', 'plasticBag', '听您的，啥也没带，装点回去'],
        xingli: ['行李箱', 'suitcase', '就带了自己，住两个月'],
      },
    },
    {
      asks: ['ma_talk', '随便坐，当自己家一样'],
      cards: {
        bandeng: ['小板凳', 'stool', '我坐这就行，离瓜子近'],
        shafa: ['爸爸的躺椅', 'armchair', '那我躺叔叔这了，真暖和'],
        zhentou: ['枕头', 'pillow', '在自己家，这会我都睡了'],
      },
    },
    {
      asks: ['ma_talk', '没做什么菜，别嫌弃'],
      cards: {
        dawan: ['最大的碗', 'bowl', '十六个菜，我得用盆'],
        waimai: ['外卖', 'icon:takeout-box', '没菜呀，那我叫个外卖'],
        fangda: ['放大镜', 'icon:magnifying-glass-tilted-left', '是没什么菜，我找找'],
      },
    },
    {
      asks: ['ma_talk', '碗放着，阿姨来洗'],
      cards: {
        weiqun: ['围裙', 'apron', '您歇着，洗碗我是专业的', { wear: 'apron' }],
        yaokong: ['遥控器', 'remote', '好，那您小点声，我看电视'],
        guazi: ['瓜子', 'snackBag', '您洗着，我给您讲故事'],
      },
    },
    {
      asks: ['ma_talk', '拿着，不拿就是看不起阿姨'],
      tips: '拖动女人的手到红包',
      hides: ['weiqun'],
      cards: {
        baishou: ['摆手', 'icon:waving-hand', '不要不要，真的不要'],
        tianqian: ['回个更大的', 'banknotes', '阿姨您拿着，我这个厚'],
        paodiao: ['跑', 'icon:running-shoe', '我先跑了，您别追'],
      },
      deed: ['谢谢阿姨，这句我听懂了'],
    },
  ],
  cues: {
    ask: { nv: 'daiji', ma: 'daiji', ba: 'daiji' },
    right: { nv: 'hao', ma: 'hao', ba: 'hao' },
    wrong: { nv: 'huai', ma: 'huai', ba: 'huai' },
    shuiguo: { lan: true },
    dawan: { wan: true },
    '5': { ma: 'gei', hongbao: true, shou: true },
    did5: { nv: 'na', shou: false, hongbao: false },
    win: { nv: false, ma: false, ba: false, songkuai: true },
    win3: { nan: true, men5: false, kai5: true, nv5: true, ma5: 'leng', ba5: 'leng' },
  },
  game: {
    scene1: group({
      di1: picture(backdrop('hallway')),
      lan: picture('icon:grapes', { stands: [-60, -410], size: 100, hidden }),
    }),
    scene2: group({ di2: picture(backdrop('livingRoom')) }, { hidden }),
    scene3: group(
      {
        di3: picture(backdrop('livingRoom', 'evening')),
        zhuo: picture('roundTable', { stands: [-40, -300], size: 420 }),
        cai1: picture('roastChicken', { at: [-120, -105], size: 110 }),
        cai2: picture('braisedMeat', { at: [10, -105], size: 110 }),
        wan: picture('bowl', { stands: [-215, -140], size: 150, hidden }),
      },
      { hidden },
    ),
    scene4: group(
      { di4: picture(backdrop('kitchen', 'evening')), pan: picture('dishPile', { stands: [-60, -400], size: 150 }) },
      { hidden },
    ),
    scene5: group({ di5: picture(backdrop('hallway', 'evening')) }, { hidden }),
    ba: figure(father, { at: [265, -390], scale: 0.94 }),
    ma: figure(mother, { at: [80, -400], scale: 0.98 }),
    nv: figure(her, { at: [-205, -400], scale: 1 }),
    songkuai: group(
      {
        di6: picture(backdrop('room', 'evening')),
        men5: picture('door', { stands: [-190, -310], scale: 1 }),
        kai5: picture(drawProp('door', { open: 1, beyond: '#cfe3f2' }), { stands: [-190, -310], scale: 1, hidden }),
        nv5: figure(
          person('woman', {
            hair: 'ponytail',
            wears: 'sundress',
            color: 'yellow',
            acts: { daiji: { motion: 'wave', mood: 'shocked' } },
          }),
          {
            at: [-200, -330],
            scale: 0.8,
            hidden,
          },
        ),
        ba5: figure(
          person('father', {
            hair: 'balding',
            wears: 'pyjamas',
            acts: relaxed,
          }),
          { at: [250, -390], scale: 0.94 },
        ),
        ma5: figure(
          person('mother', { hair: 'messy', wears: 'pyjamas', slots: { juan: { look: 'curlersHat' } }, acts: relaxed }),
          { at: [70, -400], scale: 0.98 },
        ),
        nan: figure(person('man', { acts: { daiji: { motion: 'point', mood: 'worried' } } }), {
          at: [-70, -420],
          scale: 0.9,
          hidden,
        }),
      },
      { hidden },
    ),
  },
  boxes: {
    hongbao: carried('icon:red-envelope', { at: [-20, -150], size: 110, hidden }),
    shou: carried('bigHand', { at: [-120, -250], size: 110, hidden }),
  },
});
