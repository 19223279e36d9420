// A fairy comes down for a bowl of noodles, and 46 further things come of it: each event is the reason for the next one.
// All the time she owes for the noodles.

import { line, shape } from '../../../art/draw.ts';
import { drawing, type PropName, person } from '../../../art/index.ts';
import { type Art, backdrop, collage, fullLength, picture } from '../../../workshop/kit/index.ts';
import { quoted, toDrag } from '../../stagecraft/tipWords.ts';
import { chart } from './chart.scene.ts';

/** Of wood, in two pieces. */
const BROKEN_SWORD = drawing(
  () =>
    line('20,96 32,84', '#7a4a24', 12) +
    line('22,70 46,94', '#5f3418', 9) +
    shape('34,74,0 54,54,0 56,64,0 66,62,0 42,82,0', '#c98a52') +
    shape('62,36,0 86,8,0 98,4,0 94,16,0 70,44,0 68,36,0', '#c98a52') +
    line('50,30 44,22', '#f2a900', 4) +
    line('76,58 86,64', '#f2a900', 4),
  () => ({ x: 6, y: 0, width: 96, height: 106 }),
);
/** The first bowl was never paid. */
const WASHING = collage(
  [fullLength(person('consort', { color: 'white', mood: 'cry' })), -90, 0, 290],
  ['bowl', 90, 10, 130],
  ['bowl', 90, -40, 130],
  ['bowl', 90, -90, 130],
  ['icon:soap', 180, -110, 80],
);
/** Each event, its picture, why it happens, and what somebody says of it. */
const EVENTS: readonly (readonly [what: string, icon: Art | PropName, why: string, says?: string])[] = [
  ['下凡', 'icon:cloud', '天上没夜宵'],
  ['吃面', 'icon:steaming-bowl', '一落地就饿了', '一碗下去，云都踩塌了'],
  ['没钱', 'icon:purse', '吃完一摸兜', '仙女出门，从来不带钱'],
  ['洗碗', 'icon:soap', '没钱就得干活', '洗到第三个，她想回天上了'],
  ['摔碗', 'icon:collision', '手上全是泡沫', '摔了八个，碗钱比面贵'],
  ['逃跑', 'icon:running-shoe', '老板娘开口骂了', '跑得太急，围裙还没还'],
  ['跳河', 'icon:water-wave', '前面没路了', '跳完才想起来，她会飞'],
  ['被救', 'icon:ring-buoy', '会飞，不会游', '救上来先问，面钱给了没'],
  ['心动', 'icon:red-heart', '睁眼是张俊脸', '心跳得快，也可能是吃撑了'],
  ['着凉', 'icon:sneezing-face', '衣裳还湿着', '一个喷嚏，把云吹散了'],
  ['熬姜汤', 'icon:ginger-root', '她额头能煎蛋', '他会写诗，不会开火'],
  ['放错料', 'icon:mushroom', '姜没了，凑合一下', '凑合这两个字，害了多少神仙'],
  ['变青蛙', 'icon:frog', '那蘑菇有点花'],
  ['找高人', 'icon:woman-mage', '青蛙不会说人话', '高人叫号，前面还有八只'],
  ['爬山', 'icon:mountain', '高人一般住得高', '蹦了三天，才蹦到售票处'],
  ['遇老虎', 'icon:tiger-face', '山里有住户', '老虎说，访客先登记'],
  ['上树', 'icon:evergreen-tree', '老虎不会爬', '老虎在底下等，还打了个盹'],
  ['掏鸟蛋', 'icon:nest-with-eggs', '那碗面还差个蛋', '树上那窝，比碗还大'],
  ['凤凰发火', 'icon:phoenix-bird', '那不是鸡蛋', '她说，这是我家老二'],
  ['烧山', 'icon:fire', '这鸟会喷火', '老虎刚登记完，家没了'],
  ['龙王下雨', 'icon:dragon-face', '山都要烧光了', '他下雨按盆收费'],
  ['挨雷劈', 'icon:high-voltage', '下雨还站树上', '雷公说，瞄的是旁边那棵'],
  ['变回人', 'icon:princess', '雷把蛙皮劈没了', '人变回来了，见了苍蝇还馋'],
  ['失忆', 'icon:dizzy', '雷也劈了脑袋', '忘得真准，就忘了他一个'],
  ['认错人', 'icon:disguised-face', '她只记得脸俊'],
  ['吃醋', 'icon:amphora', '她挽着他师弟', '这回的醋，没放面里'],
  ['下战书', 'icon:scroll', '师弟说这叫缘分', '错了八个字，师弟先给改了'],
  ['比剑', 'icon:crossed-swords', '信上写着明早见'],
  ['剑断了', BROKEN_SWORD, '剑是木头的', '道具组说，明天换铁的'],
  ['找铁匠', 'icon:hammer', '断了就得修', '铁匠问，木头的找我干啥'],
  ['见魔王', 'icon:ogre', '铁匠头上有角'],
  ['被抓走', 'icon:chains', '见面先问会做饭吗', '她说还会洗碗，魔王更满意了'],
  ['下厨', 'icon:cooking', '他三百年没吃热的'],
  ['魔王大哭', 'icon:loudly-crying-face', '吃出了妈妈的味道', '哭完问，妈，还有吗'],
  ['放人', 'icon:unlocked', '哭完就心软', '临走还给她打包了剩菜'],
  ['迷路', 'icon:compass', '放得太远了', '魔王画的地图，是张菜谱'],
  ['问老头', 'icon:old-man', '路边就他一个人'],
  ['送宝葫芦', 'gourd', '老头送人不收钱', '他仓库里还有两千个'],
  ['喝醉', 'icon:sake', '里面装的是酒'],
  ['说漏嘴', 'icon:speaking-head', '酒后没有秘密'],
  ['想起来了', 'icon:light-bulb', '她听见自己名字', '想起来了，面钱还没给'],
  ['抱头哭', 'icon:people-hugging', '两人都认出来了', '哭归哭，面钱谁也没提'],
  ['求婚', 'icon:ring', '哭完总得有个说法', '戒指没买，先套了个葱圈'],
  ['天兵来了', 'icon:trumpet', '她请假超时了', '请了一炷香，用了四十六集'],
  ['求情', 'icon:folded-hands', '天兵要带她走', '天兵说，等我吃完这碗'],
  ['玉帝点头', 'icon:crown', '他也想吃那碗面'],
  ['开面馆', 'icon:chopsticks', '全天庭都来排队', '玉帝吃完没带钱，正洗碗呢'],
];

/** Episodes that everybody has seen. */
const TOLD =
  '下凡 吃面 没钱 跳河 着凉 变青蛙 找高人 遇老虎 烧山 挨雷劈 下战书 比剑 找铁匠 下厨 放人 迷路 问老头 喝醉 说漏嘴 求婚 天兵来了'.split(
    ' ',
  );

/**
 * The order of EVENTS is the answer, and vain counts it from 1: place9 and item25 are 心动 and 认错人,
 * so moving an event means renumbering there. Links join neighbours: slice(1) makes i the index of
 * the earlier event, and i % 7 === 6 drops the pair that would run from one row's end to the next
 * row, leaving 40 of 46. That 7 must follow columns. Names must stay unique, since links and TOLD
 * go by name. The letters of reads occur in order in the hints, from 开 in the sixth to 钱 in the
 * 38th, so rewording a hint can break it.
 */
export default chart({
  id: 25707,
  name: '仙侠剧情理不清',
  title: '把剧情接上',
  levelType: '搞笑',
  bubbles: {},
  lines: {
    start: ['', '前一件事，就是后一件事的原因'],
    start2: ['', '仙女只想吃碗面，怎么就闹大了'],
    win: ['', '仙女念到这儿，才看见招牌'],
    win2: ['', '四十七集白跑了，再来一碗'],
  },
  vain: {
    place9: { item25: ['', '这会儿她还没失忆呢'] },
    place11: { item18: ['', '锅是热的，蛋还早着呢'] },
    place18: { item47: ['', '碗都没洗完，开啥面馆'] },
    place25: { item9: ['', '心早动过了，这回动错了人'] },
    place31: { item21: ['', '龙王有角，可他不打铁'] },
    place42: { item34: ['', '他认出的是妈妈的菜'] },
    else: ['', '看看前一件事是啥'],
    brought: [
      ['', '这么接，观众要退票'],
      ['', '看看前一件事是啥'],
      ['', '接不上，编剧都看不懂'],
    ],
  },
  around: { sky: picture(backdrop('heaven')) },
  headline: '《仙女吃面记》四十七集',
  reads: '开张头一碗不要钱',
  sheet: ['#eef6ff', '#9db7e0'],
  columns: 7,
  cards: EVENTS.map(([name, icon, hint, says]) => ({
    name,
    icon,
    hint,
    sign: name,
    signAt: -62,
    tip: toDrag(quoted(name), quoted(hint)),
    ...(says && { says }),
    ...(TOLD.includes(name) && { given: true as const }),
  })),
  links: EVENTS.slice(1).flatMap(([name], i) => (i % 7 === 6 ? [] : [[EVENTS[i]![0], name, '', '#6f93d6'] as const])),
  finale: [WASHING, '第二碗要钱，接着洗'],
});
