// How high things are beside a grown-up, who is about 520.
import type { ViewBox } from '../render.ts';

/** A smaller thing cannot be hit by a finger. */
export const TOUCHABLE = 70;

/** Drawn large, because their screens tell a story. */
const SCREENS: Readonly<Record<string, number>> = { phone: 150, tablet: 130 };

/** Icons are drawn 100 high, which is right for whatever a hand can hold. The first match counts. */
const ICONS: readonly (readonly [names: RegExp, height: number])[] = [
  [/^(hot-dog|teddy-bear|sea-lion|mobile-phone.*|house-with-garden-key)$/, 100],
  [/^(house|houses|castle|japanese-castle|hospital|hotel|school|bank|factory|church|mosque|shinto-shrine|hut)$/, 560],
  [/^(convenience|department)-store$|^(office-building|post-office|tokyo-tower|statue-of-liberty|stadium)$/, 560],
  [/^(deciduous|evergreen|palm|christmas|tanabata)-tree$|^(ferris-wheel|carousel-horse|fountain|tent)$/, 440],
  [
    /^(airplane|helicopter|rocket|ship|ferry|passenger-ship|locomotive|high-speed-train|fire-engine|flying-saucer)$/,
    340,
  ],
  [/^(ambulance|bus|oncoming-bus|minibus|delivery-truck|articulated-lorry|tractor|sailboat|speedboat|canoe)$/, 280],
  [
    /^(automobile|taxi|police-car|pickup-truck|sport-utility-vehicle|racing-car|motorcycle|bicycle|motor-scooter)$/,
    240,
  ],
  [/^(elephant|mammoth|giraffe|t-rex|sauropod|whale|spouting-whale)$/, 460],
  [/^(horse|ox|cow|water-buffalo|camel|two-hump-camel|zebra|deer|moose|bison|gorilla|rhinoceros|hippopotamus)$/, 340],
  [/^(tiger|leopard|lion|bear|polar-bear|crocodile|shark|dolphin|kangaroo|llama|donkey|ostrich)$/, 260],
  [/^(dog|guide-dog|service-dog|poodle|wolf|fox|pig|boar|ewe|ram|goat|seal|penguin|swan|peacock|orangutan)$/, 170],
  [/^(couch-and-lamp|bed|bathtub|shower|toilet|chair|seat|window|mirror|ladder|wheelchair|manual-wheelchair)$/, 240],
  [/^(door|moai|guitar|snowman|snowman-without-snow)$/, 360],
];

/** How much a picture is enlarged to stand beside people; `name` is as in findProp. */
export function trueScale(name: string, { height }: ViewBox): number {
  const wanted = name.startsWith('icon:') ? ICONS.find(([names]) => names.test(name.slice(5)))?.[1] : SCREENS[name];
  return wanted ? wanted / height : 1;
}

/** The same place, wide and high enough for a finger. It grows upwards: things go on standing where they stand. */
export function touchable({ x, y, width, height }: ViewBox): ViewBox {
  const wide = Math.max(width, TOUCHABLE);
  const high = Math.max(height, TOUCHABLE);
  return { x: x - (wide - width) / 2, y: y - (high - height), width: wide, height: high };
}
