// A policeman stops five drivers in one night: a witch, Santa, a boy of five, a horse and somebody without breath. None of them has done anything worse than his own dog, who drives off in the police car.

import { animal, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { underGlass } from './underGlass.scene.ts';

const hidden = true;

export default underGlass({
  id: 29343,
  name: '查车遇上怪司机',
  title: '夜里查车，五个怪司机',
  levelType: '真假',
  view: { at: [-40, 10], width: 640 },
  buttons: ['放行', '扣下'],
  hasGlass: false,
  tools: {
    gou: ['icon:dog', '警犬'],
    chui: ['icon:balloon', '气球'],
    zheng: ['icon:identification-card', '证件夹'],
  },
  voice: 'man',
  bubbles: { talk1: { at: [-230, 110], voice: 'man' }, talk2: { at: [150, 60], tail: 'right', voice: 'boy' } },
  lines: {
    start: ['', '你好好检查一下司机们，最近不大太平'],
    start2: ['talk1', '您好，例行检查，您这个算车吗'],
    wrong: ['talk1', '不对，规定第九条不是这么写的'],
    wrong_2: ['talk1', '我翻翻手册，没写扫帚'],
    wrong_3: ['talk1', '投诉电话响了，从天上打来的'],
    lose: ['talk1', '该走的没走，该扣的上天了'],
    win: ['talk1', '一晚上，没一个正常的'],
    win2: ['talk2', '汪，滴滴，汪'],
    win3: ['talk1', '等等，它有证吗'],
  },
  vain: {
    tool_gou: ['talk1', '闻过了，它摇尾巴，不算证据'],
    tool_chui: ['talk1', '这口不用吹，留着上坡'],
    tool_zheng: ['talk1', '证件在手上，别往脸上贴'],
  },
  checks: [
    {
      hello: ['talk1', '这位女士，请把扫帚熄火'],
      people: [
        {
          who: person('witch', {
            slots: {
              zhou: { icon: 'broom', at: 'handRight', size: 190 },
              pao: { icon: 'draw:bubbles', at: 'face', size: 130, dx: -70, hidden },
              ka: { icon: 'identification-card', at: 'handLeft', size: 100, hidden },
            },
          }),
          secrets: [
            {
              name: '嘴',
              at: 'face',
              by: 'chui',
              shows: ['pao'],
              act: ['drink', 'shy'],
              says: '没喝酒，喝的是自己熬的，有点绿',
            },
            {
              name: '左手',
              at: 'left',
              by: 'zheng',
              shows: ['ka'],
              act: ['give', 'worried'],
              says: '扫地三级，路面也是地',
            },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '扫帚扣下，正好门口脏'],
      no: ['talk1', '扫地证不能上天，您下来'],
    },
    {
      hello: ['talk1', '老人家，您这鹿，占了三条道'],
      people: [
        {
          who: person('santa', {
            slots: {
              qiao: { icon: 'sled', at: 'feet', size: 190, dx: 60, z: 2 },
              ka: { icon: 'identification-card', at: 'handLeft', size: 100, hidden },
              bing: { icon: 'pretzel', at: 'handRight', size: 100, hidden },
            },
          }),
          secrets: [
            {
              name: '左手',
              at: 'left',
              by: 'zheng',
              shows: ['ka'],
              act: ['give', 'happy'],
              says: '一年开一天，三百年没剐过谁',
            },
            {
              name: '袋子',
              at: 'right',
              by: 'gou',
              shows: ['bing'],
              act: ['eat', 'shy'],
              says: '饼干是一家一块给的，有八亿家',
            },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '您走应急烟囱，慢点飞'],
      no: ['talk1', '扣他？我闺女明天起来跟我没完'],
    },
    {
      hello: ['talk1', '司机呢，哦，在下面'],
      people: [
        {
          who: person('boy', {
            slots: {
              mo: { look: 'sunglasses' },
              che: { icon: 'automobile', at: 'feet', size: 190, dy: 10, z: 95 },
              nai: { icon: 'baby-bottle', at: 'handRight', size: 100, hidden },
              ka: { icon: 'rosette', at: 'handLeft', size: 90, hidden },
            },
          }),
          secrets: [
            {
              name: '嘴',
              at: 'face',
              by: 'chui',
              shows: ['nai'],
              act: ['drink', 'dizzy'],
              says: '睡前喝了一瓶奶，有点上头',
            },
            {
              name: '左手',
              at: 'left',
              by: 'zheng',
              shows: ['ka'],
              act: ['give', 'smug'],
              says: '大班的小红花，会开会停会倒车',
            },
          ],
        },
      ],
      right: 1,
      bye: ['talk1', '车没收，叫你妈来吹一口'],
    },
    {
      hello: ['talk1', '大爷，骑马上高架，马知道吗'],
      people: [
        {
          who: person('oldMan', {
            slots: {
              ma: { icon: 'horse', at: 'beside', size: 180, dx: -16, z: 2 },
              ka: { icon: 'identification-card', at: 'handLeft', size: 100, hidden },
              luo: { icon: 'carrot', at: 'handRight', size: 100, hidden },
            },
          }),
          secrets: [
            {
              name: '左手',
              at: 'left',
              by: 'zheng',
              shows: ['ka'],
              act: ['give', 'happy'],
              says: '是马的证，它开，我坐着',
            },
            {
              name: '右手',
              at: 'right',
              by: 'gou',
              shows: ['luo'],
              act: ['give', 'shy'],
              says: '加满一根萝卜，能跑三十里',
            },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '马没喝就行，您听它的'],
      no: ['talk1', '手续都齐，马比我还守规矩'],
    },
    {
      hello: ['talk1', '这位没开灯，也没开门'],
      people: [
        {
          who: person('ghost', {
            slots: {
              qi: { icon: 'balloon', at: 'handRight', size: 60, hidden },
              ka: { icon: 'framed-picture', at: 'handLeft', size: 100, hidden },
            },
          }),
          secrets: [
            {
              name: '嘴',
              at: 'face',
              by: 'chui',
              shows: ['qi'],
              act: ['shout', 'worried'],
              says: '吹不动，我三百年没喘气了',
            },
            {
              name: '左手',
              at: 'left',
              by: 'zheng',
              shows: ['ka'],
              act: ['still', 'shy'],
              says: '照片拍不上，我拿风景代替的',
            },
          ],
        },
      ],
      right: 0,
      bye: ['talk1', '没喝酒，没超速，没人，走吧'],
      no: ['talk1', '扣不住，手从他身上穿过去了'],
    },
  ],
  game: {
    place: picture(backdrop('street', 'night')),
    before_win2: picture('policeCar', { stands: [-60, -240], size: 300 }),
    mainSk: figure(
      person('policeman', {
        acts: {
          at_win: { motion: 'nod', mood: 'bored' },
          at_win2: { motion: 'still', mood: 'shocked' },
          at_win3: { motion: 'run', mood: 'scared' },
        },
      }),
      { at: [-230, -395], scale: 0.84 },
    ),
    after_win2: group(
      {
        gou: figure(
          animal('dog', { mood: 'joy', acts: { animation: 'drive' }, slots: { hat: { look: 'policeHat' } } }),
          {
            at: [165, -290],
            scale: 0.78,
          },
        ),
        che: picture('policeCar', { stands: [160, -400], size: 400 }),
      },
      { hidden },
    ),
  },
});
