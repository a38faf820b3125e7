/*
 * Builds the ordinary locations from a table in which each row is one location. The text is cut
 * into lines, empty ones are dropped, `toLocation` cuts a line at its bars, and `toCharger` reads
 * each charger in the last column. The kind of a row adds pictures and opening hours. All this
 * runs while the module loads, so the helpers have to stand above the last statement. The ids must
 * be unique, since `locations` is keyed by them and a later location replaces an earlier one.
 */
import { ac, dc, location, openingHours, type DemoLocation } from './location';

/**
 * The first name gives the main picture, which is also the first of the list. `{url}` stays in the
 * text until `createSeeds` replaces it.
 */
const picturesOf = (...names: string[]) => {
  const images = names.map((name) => `{url}/pictures/${name}.jpg`);
  return { location_image: images[0], images };
};

/**
 * `location` spreads these details over its result. The hours are for weekdays, Saturday and
 * Sunday: a garage gives one text, which then holds for the whole week, and a shop ends with an
 * empty one because it is closed on Sundays. Rows of the same kind share the object until
 * `createSeeds` copies it, so it must not be changed for one location.
 */
const kinds: Record<string, Partial<DemoLocation>> = {
  plain: {},
  street: picturesOf('street'),
  station: picturesOf('station', 'street'),
  garage: { ...picturesOf('garage'), workingHours: openingHours('06:00-23:30') },
  mall: { workingHours: openingHours('08:00-21:00', '08:00-20:00', '12:00-18:00') },
  shop: { workingHours: openingHours('08:30-12:30 13:30-17:30', '09:00-12:30', '') },
};

/** Its id, name, address, position, kind and chargers. A star marks those in use. */
const rows = `
21 | Station Square    | Stationsplein 9     | 52.3777, 4.8997  | station | dc50 dc50* ac22 ac22
22 | Town Hall         | Raadhuisstraat 2    | 52.3731, 4.8926  | street  | ac11 ac11*
23 | Silver Street     | Zilverstraat 14     | 52.3745, 4.8840  | plain   | ac11 ac11
24 | Weavers Court     | Wevershof 5         | 52.3797, 4.8858  | plain   | ac11* ac11*
25 | Warehouse Garage  | Pakhuiskade 21      | 52.3704, 4.9147  | garage  | ac11 ac11 ac11* ac22
26 | Botanic Garden    | Palmenlaan 1        | 52.3660, 4.9150  | street  | ac11
27 | Riverside Theatre | Toneelkade 7        | 52.3633, 4.9120  | plain   | ac22 ac22*
28 | Canal Street      | Kanaalstraat 12     | 52.3612, 4.9077  | street  | ac11 ac11
29 | Palace Square     | Paleisplein 3       | 52.3598, 4.8993  | plain   | ac11 dc50
30 | Market Hall       | Marktstraat 88      | 52.3559, 4.8930  | mall    | ac22 ac22 ac22*
31 | Moat Park         | Parklaan 40         | 52.3543, 4.8965  | plain   | ac11
32 | Music Hall        | Concertplein 10     | 52.3565, 4.8795  | garage  | ac11 ac11
33 | Riverside Station | Perronweg 1         | 52.3463, 4.9178  | station | ac22 ac22 dc150
34 | Rose Lane         | Rozenlaan 61        | 52.3440, 4.9050  | plain   | ac11*
35 | East Gate         | Oostpoort 16        | 52.3606, 4.9313  | mall    | ac11 ac11 ac22
36 | Spice Street      | Specerijstraat 120  | 52.3635, 4.9395  | street  | ac11 ac11*
37 | Science Campus    | Laboratoriumweg 4   | 52.3555, 4.9515  | plain   | ac11 ac11 ac11 ac11 dc50
38 | Meadow Lane       | Weidelaan 33        | 52.3508, 4.9420  | plain   | ac11 ac11
39 | Island Quay       | Eilandkade 200      | 52.3768, 4.9400  | plain   | ac22 ac22
40 | Windy Island      | Zeewindlaan 8       | 52.3712, 4.9665  | plain   | dc150 dc150
41 | Beach Club        | Strandweg 50        | 52.3555, 4.9915  | plain   | ac11 ac11
42 | West Park         | Gasfabriekpad 6     | 52.3867, 4.8750  | street  | ac11 ac11* ac22
43 | West Gate         | Westpoort 3         | 52.3845, 4.8835  | plain   | ac11
44 | Forest Square     | Bosplein 12         | 52.3785, 4.8475  | plain   | ac11 ac11
45 | Merchant Square   | Koopmansplein 25    | 52.3712, 4.8527  | shop    | ac11 ac22*
46 | Painters Park     | Penseelpad 2        | 52.3655, 4.8470  | plain   | ac11* ac11
47 | West Station      | Sporenlaan 70       | 52.3578, 4.8340  | station | ac11 ac11 dc50
48 | Lake Mall         | Meerplein 1         | 52.3590, 4.8015  | mall    | ac22 ac22 ac22 dc150
49 | Garden Village    | Tuindorpstraat 19   | 52.3520, 4.8565  | shop    | ac3.7
50 | Stadium           | Sportlaan 11        | 52.3433, 4.8540  | plain   | ac22 ac22 ac22* ac22
51 | Business Quarter  | Zuiderplein 90      | 52.3390, 4.8733  | garage  | dc50 dc50* ac22 ac22
52 | Beech Avenue      | Beukenlaan 47       | 52.3480, 4.8765  | plain   | ac11
53 | Orchard Mall      | Boomgaardplein 5    | 52.3310, 4.8770  | mall    | ac11 ac11
54 | Concert Arena     | Arenalaan 1         | 52.3140, 4.9420  | garage  | dc150 dc150* dc300 dc300
55 | South Hospital    | Ziekenhuislaan 9    | 52.2945, 4.9575  | plain   | ac11 ac11 ac11
56 | North Mall        | Noorderplein 60     | 52.4000, 4.9370  | mall    | ac22 ac22* dc50
57 | Flower Village    | Tulpenstraat 28     | 52.3915, 4.9170  | plain   | ac11
58 | Mill Meadow       | Molenweg 4          | 52.4165, 4.8890  | street  | ac11 ac11
59 | Airport Parking   | Startbaanweg 200    | 52.3080, 4.7680  | garage  | ac11 ac11 ac11* ac11 dc150
60 | Fortress Road     | Fortweg 15          | 52.3390, 4.9620  | plain   | ac11 ac11

61 | Cathedral Square  | Domstraat 4         | 52.0893, 5.1101  | street  | ac22 ac22
62 | South Port        | Maashaven 70        | 51.9244, 4.4690  | plain   | dc150 dc150
63 | Northern Station  | Noorderspoor 2      | 53.2110, 6.5640  | station | ac11 ac11
64 | Lindenpark        | Lindenallee 12      | 52.5251, 13.3694 | plain   | dc300 dc300*
65 | Rose Valley       | Rosova 9            | 42.6977, 23.3219 | garage  | ac22
`;

/**
 * Reads one word of the table: "dc50*" becomes a DC charger with a `maxPower` of 50,000 that is
 * charging. As the second in row 21 it gets the id "212" and the identifier "5202".
 */
const toCharger = (text: string) => {
  // `parseFloat` stops at the star, so "50*" gives 50; it also takes fractions, and "ac3.7" ends
  // up with 3,700.
  const kW = parseFloat(text.slice(2));
  // Without a star no status is given, and `evse` then makes the charger available.
  const changes = text.endsWith('*') ? { status: 'charging' } : {};
  // What does not begin with "dc" counts as AC, so a misspelt type goes unnoticed.
  return text.startsWith('dc') ? dc(kW, changes) : ac(kW, changes);
};

/**
 * Turns a row into a location by the position of its cells, so a new column belongs at the end or
 * has to be added to the list below as well.
 */
const toLocation = (row: string) => {
  // The spaces that line up the columns are trimmed away here. A bar within a name would shift the
  // cells after it.
  const [id, name, address, position, kind, chargers] = row.split('|').map((text) => text.trim());
  // `Number` ignores the space after the comma: "52.3777, 4.8997" gives 52.3777 and 4.8997,
  // latitude first.
  const [latitude, longitude] = position!.split(',').map(Number);
  // Chargers are parted by exactly one space; a second one would make an empty word and a charger
  // without a valid power. An unknown kind gives undefined, which `location` treats as no details,
  // just like "plain".
  return location(
    Number(id),
    name!,
    address!,
    [latitude!, longitude!],
    chargers!.split(' ').map(toCharger),
    kinds[kind!],
  );
};

/** Veldhaven from its centre outwards, then five cities far away. */
export const ordinaryLocations = rows.split('\n').filter(Boolean).map(toLocation);
