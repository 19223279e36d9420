// A wandering monk is asked to dinner by nine households, and by some of them as the dinner. The monsters get what they deserve: he explains it to them, all night.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { lookAlikes } from './lookAlikes.scene.ts';

const hosts = [
  person('farmer'),
  person('oldWoman', { color: 'brown' }),
  person('woman', { wears: 'overalls', color: 'blue', hair: 'braid' }),
];

export default lookAlikes({
  id: 27928,
  name: '找出全部妖怪',
  title: '找出全部妖怪',
  levelType: '真假',
  view: { at: [0, 25], width: 660 },
  pick: '是妖怪',
  voice: 'man',
  denied: '我真是种地的',
  bubbles: {
    talk1: { at: [0, 176], tail: 'right', voice: 'man' },
    talk2: { at: [-170, 152], voice: 'monster' },
    talk3: { at: [170, 152], tail: 'right', voice: 'monster' },
  },
  lines: {
    start: ['talk1', '十八户人家，都请我吃饭'],
    start2: ['talk1', '有九户，饭就是我'],
    wrong: ['talk1', '罪过，人家只是饿得眼睛绿'],
    wrong_2: ['talk1', '这位施主，萝卜都给我洗好了'],
    wrong_3: ['talk1', '错怪好人，我得多念一卷'],
    lose: ['talk1', '施主，这锅水温正好，我先泡泡'],
    win: ['talk1', '九位别走，我给你们讲讲道理'],
    win2: ['talk2', '他讲了一夜，才讲完目录'],
    win3: ['talk3', '谁来行行好，把我吃了吧'],
  },
  fakes: hosts,
  reals: hosts,
  unmasked: [
    person('monster', { mood: 'angry' }),
    person('monster', { mood: 'shy', skin: 'blue' }),
    person('monster', { mood: 'hungry', skin: 'purple' }),
  ],
  tests: [
    {
      what: ['icon:salt', '盐'],
      fake: ['give', 'happy', '师父，您转个身，背上还没撒'],
      real: ['nod', 'worried', '菜淡了？我再放点'],
      caught: '撒多了，我得喝掉半条河',
    },
    {
      what: ['bathtub', '洗澡桶'],
      fake: ['clap', 'hungry', '泡着吧，姜片我都切好了'],
      real: ['wipe', 'happy', '水烧好了，洗完早点睡'],
      caught: '葱也放了，是我大意了',
    },
    {
      what: ['tapeMeasure', '卷尺'],
      fake: ['think', 'worried', '一米七五，锅短了点'],
      real: ['happy', 'happy', '我给师父做双鞋'],
      caught: '其实可以把腿盘起来',
    },
    {
      what: ['lid', '大锅盖'],
      fake: ['give', 'happy', '夜里凉，您盖上这个'],
      real: ['shake', 'shy', '饭糊了，盖着点别让人看见'],
      caught: '它透气，真的',
    },
    {
      what: ['oilBottle', '油'],
      fake: ['wipe', 'love', '抹一抹，皮才脆'],
      real: ['point', 'neutral', '门老响，我给它上点'],
      caught: '我说的是师父的皮鞋',
    },
    {
      what: ['icon:cucumber', '黄瓜'],
      fake: ['kiss', 'hungry', '您贴脸上，爽口解腻'],
      real: ['give', 'joy', '地里刚摘的，还扎手'],
      caught: '解谁的腻，你别管',
    },
    {
      what: ['icon:folding-hand-fan', '扇子'],
      fake: ['wipe', 'evil', '火再大点，师父还没出汗'],
      real: ['wipe', 'happy', '您热吧，我给您扇扇'],
      caught: '小火慢炖，我太急了',
    },
    {
      what: ['icon:scroll', '菜单'],
      fake: ['coverEyes', 'shy', '今晚就一道菜，您别看'],
      real: ['bow', 'shy', '萝卜炖萝卜，萝卜管够'],
      caught: '您的名字太难写了，我写的师父',
    },
    {
      what: ['icon:wood', '柴火'],
      fake: ['point', 'happy', '师父往中间坐，中间熟得匀'],
      real: ['carry', 'happy', '烤烤脚吧，鞋都湿了'],
      caught: '我说的是跟您混得熟',
    },
  ],
  game: {
    place: picture(backdrop('village', 'evening')),
    mainSk: figure(
      person('man', {
        wears: 'robe',
        color: 'gold',
        hair: 'none',
        slots: { zhu: { icon: 'prayer-beads', at: 'handRight', size: 90 } },
        acts: {
          at_win: { motion: 'talk', mood: 'joy' },
          at_win2: { motion: 'talk', mood: 'joy' },
          at_win3: { motion: 'talk', mood: 'joy' },
        },
      }),
      { at: [0, -240], scale: 0.74 },
    ),
    after_win2: figure(person('monster', { mood: 'dizzy' }), { at: [-190, -300], scale: 0.86, hidden: true }),
    after_win3: figure(person('monster', { skin: 'purple', acts: { animation: { motion: 'pray', mood: 'cry' } } }), {
      at: [190, -300],
      scale: 0.86,
      hidden: true,
    }),
  },
});
