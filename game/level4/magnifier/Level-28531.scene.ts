// The first day after the summer, and a boy checks whether the teachers are ready. They have sand in their shoes and a hammock in their bag. One more week of holidays? Somebody at the door has an opinion.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { underGlass } from './underGlass.scene.ts';

const hidden = true;

export default underGlass({
  id: 28531,
  name: '老师你有问题',
  title: '查查七位老师收心没有',
  levelType: '真假',
  view: { at: [-40, 0], width: 640 },
  waits: 'all',
  buttons: ['收心了', '还在放假'],
  voice: 'woman',
  bubbles: { talk1: { at: [-230, 20], voice: 'boy' }, talk2: { at: [120, 130], tail: 'right', voice: 'woman' } },
  lines: {
    start: ['talk1', '开学第一天，我来检查老师'],
    start2: ['talk1', '走廊上，怎么有沙子'],
    nothing: ['one', '同学，那里是粉笔灰'],
    wrong: ['talk1', '看走眼了，防晒霜味是我自己的'],
    wrong_2: ['talk1', '搞错了，老师对不起，作业能减吗'],
    wrong_3: ['talk1', '这下好了，她让我当班长'],
    lose: ['talk1', '老师都去海边了，我自己点名'],
    win: ['talk1', '老师也不想开学'],
    win2: ['talk1', '那我们再放一个星期'],
    win3: ['talk2', '不行，我已经疯了'],
  },
  checks: [
    {
      hello: ['talk1', '语文老师，站得真端正'],
      people: [
        {
          who: person('teacher', {
            slots: {
              mo: { look: 'sunglasses', hidden },
              xie: { icon: 'thong-sandal', at: 'feet', size: 90, z: 95, hidden },
            },
          }),
          secrets: [
            {
              name: '眼镜',
              at: 'face',
              hides: ['glasses'],
              shows: ['mo'],
              act: ['handsOnHips', 'smug'],
              says: '黑板太亮了，我挡挡',
            },
            { name: '皮鞋', at: 'feet', shows: ['xie'], act: ['hop', 'shy'], says: '沙子是土壤课用的' },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '您教语文，哪来的土壤课'],
    },
    {
      hello: ['talk1', '数学老师，抱着一大箱'],
      people: [
        {
          who: person('clerk', {
            color: 'grey',
            slots: {
              xiang: { icon: 'draw:carton', at: 'chest', size: 130, dy: 50, z: 90 },
              juan: { icon: 'books', at: 'chest', size: 130, dy: 50, z: 90, hidden },
              yan: { look: 'eyeBags', hidden },
            },
          }),
          secrets: [
            {
              name: '箱子',
              at: 'belly',
              hides: ['xiang'],
              shows: ['juan'],
              act: ['carry', 'joy'],
              says: '出了八套卷子，送你们的',
            },
            { name: '眼睛', at: 'face', shows: ['yan'], act: ['happy', 'joy'], says: '想你们想得，天天出题' },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '收心收得太早了，能还回去吗'],
    },
    {
      hello: ['talk1', '音乐老师，琴盒怎么在滴水'],
      people: [
        {
          who: person('woman', {
            wears: 'evening',
            color: 'purple',
            slots: {
              qin: { icon: 'violin', at: 'handLeft', size: 130 },
              jiang: { icon: 'draw:surfboard', at: 'handLeft', size: 230, hidden },
              yong: { icon: 'diving-mask', at: 'head', size: 110, hidden },
            },
          }),
          secrets: [
            {
              name: '小提琴',
              at: 'left',
              hides: ['qin'],
              shows: ['jiang'],
              act: ['dance', 'joy'],
              says: '这把琴，站着拉',
            },
            { name: '头发', at: 'head', shows: ['yong'], act: ['still', 'shy'], says: '低音部，要到水下听' },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '海的歌，下课再唱'],
    },
    {
      hello: ['talk1', '体育老师，晒得这么黑'],
      people: [
        {
          who: person('athlete', {
            slots: {
              shao: { icon: 'draw:whistle', at: 'neck', size: 70, z: 90 },
              chu: { icon: 'rescue-workers-helmet', at: 'head', size: 120, hidden },
              mi: { icon: 'bucket', at: 'handRight', size: 100, hidden },
            },
          }),
          secrets: [
            { name: '头顶', at: 'head', shows: ['chu'], act: ['wave', 'happy'], says: '没去玩，修操场去了' },
            { name: '右手', at: 'right', shows: ['mi'], act: ['wipe', 'joy'], says: '跑道我刷了两遍，摔了不疼' },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '老师，今天体育课真的上吧'],
      no: ['talk1', '他那是晒的，不是玩的'],
    },
    {
      hello: ['talk1', '校医，口袋鼓鼓的'],
      people: [
        {
          who: person('nurse', {
            slots: {
              ye: { icon: 'coconut', at: 'handRight', size: 100, hidden },
              chuang: { icon: 'luggage', at: 'handLeft', size: 120, hidden },
            },
          }),
          secrets: [
            { name: '右边口袋', at: 'right', shows: ['ye'], act: ['drink', 'happy'], says: '这是输液，用吸管输' },
            { name: '左手', at: 'left', shows: ['chuang'], act: ['lookAround', 'worried'], says: '药箱，就是带轮子' },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '给我也输一瓶，加冰'],
    },
    {
      hello: ['talk1', '看门大爷，从来不放假'],
      people: [
        {
          who: person('oldMan', {
            slots: {
              yao: { icon: 'key', at: 'handLeft', size: 90 },
              niao: { icon: 'hatching-chick', at: 'handRight', size: 100, hidden },
            },
          }),
          secrets: [
            { name: '右手', at: 'right', shows: ['niao'], act: ['hug', 'love'], says: '你们放假，它们在讲台上出生的' },
            { name: '脸', at: 'face', act: ['cry', 'joy'], says: '可算来了，这俩月我跟黑板说话' },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '大爷，黑板都回您啥了'],
    },
    {
      hello: ['talk1', '校长，您的西装有点透风'],
      people: [
        {
          who: person('boss', {
            color: 'navy',
            slots: {
              ku: { wear: 'shorts', color: 'red', hidden },
              quan: { icon: 'ring-buoy', at: 'chest', size: 190, dy: 80, z: 90, hidden },
            },
          }),
          secrets: [
            {
              name: '西装',
              at: 'legs',
              by: 'up',
              hides: ['clothes'],
              shows: ['ku'],
              act: ['coverEyes', 'shocked'],
              says: '别掀，里面是夏天',
            },
            {
              name: '肚子',
              at: 'belly',
              deeper: true,
              shows: ['quan'],
              act: ['dance', 'shy'],
              says: '开学典礼，我打算漂着讲',
            },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '校长，您带头，我们跟着漂'],
    },
  ],
  game: {
    place: picture(backdrop('hallway', 'day')),
    mainSk: figure(
      person('schoolboy', {
        acts: { at_win2: { motion: 'clap', mood: 'joy' }, at_win3: { motion: 'still', mood: 'shocked' } },
      }),
      {
        at: [-230, -395],
        scale: 1.15,
      },
    ),
    after_win3: figure(person('mother', { hair: 'messy', acts: { animation: { motion: 'stomp', mood: 'dizzy' } } }), {
      at: [120, -395],
      scale: 0.94,
      hidden,
    }),
  },
});
