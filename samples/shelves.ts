import type { CategoryName } from '../src/domain/marketplace/Category';

/** One subcategory. Its products are three things in two sizes each. */
export interface Shelf {
  name: string;
  /** How a picture draws it. */
  shape: string;
  /** The fewest units that a shop buys. */
  minimum: number;
  /** One unit, in words; with a number it is sold piece by piece. */
  unit: string;
  things: string[];
  /** The price of one unit, in pesos before taxes. */
  sizes: [size: string, pesos: number][];
  taxes: [taxType: string, rate: number][];
}

/** What a neighbourhood shop sells, in the order in which the marketplace shows the categories. */
const tables: Record<CategoryName, string> = {
  FOOD: `
    Arroz y legumbres   | bag    | 10 | Bolsa                    | Arroz, Frijol negro, Lenteja                       | 500 g 14.50, 900 g 25.90 |
    Aceites             | bottle | 12 | Botella                  | Aceite vegetal, Aceite de girasol, Vinagre blanco  | 500 ml 21.40, 900 ml 36.80 |
    Azúcar y harinas    | bag    | 10 | Bolsa                    | Azúcar, Harina de trigo, Harina de maíz            | 500 g 13.20, 1 kg 24.60 |
    Pastas y sopas      | bag    | 20 | Bolsa                    | Fideo, Codito, Espagueti                           | 200 g 6.80, 400 g 12.90 |
    Latas               | tin    | 24 | Lata                     | Atún en agua, Elote dorado, Chiles en vinagre      | 140 g 16.30, 220 g 23.50 |
    Salsas y aderezos   | jar    | 12 | Frasco                   | Mayonesa, Cátsup, Mole rojo                        | 190 g 21.90, 390 g 36.40 |
    Lácteos             | carton | 12 | Cartón                   | Leche entera, Leche deslactosada, Crema ácida      | 250 ml 8.40, 1 L 24.70 |
    Cereales            | box    | 12 | Caja                     | Hojuelas de maíz, Avena, Arroz inflado             | 300 g 31.50, 500 g 48.20 |
    Café y chocolate    | jar    | 12 | Frasco                   | Café soluble, Café de olla, Chocolate en polvo     | 50 g 32.60, 100 g 58.30 |`,
  DRINKS: `
    Refrescos           | bottle | 12 | Botella                  | Refresco de cola, Refresco de toronja, Refresco de manzana       | 600 ml 11.60, 2 L 22.40 | IEPS 8, IVA 16
    Agua                | bottle | 12 | Botella                  | Agua natural, Agua mineral, Agua con limón                       | 600 ml 6.20, 1.5 L 10.90 |
    Jugos y néctares    | carton | 12 | Cartón                   | Jugo de naranja, Néctar de mango, Néctar de durazno              | 250 ml 7.30, 1 L 21.80 | IEPS 8, IVA 16
    Energéticas         | can    |  8 | Lata                     | Energética clásica, Energética de moras, Energética sin azúcar   | 250 ml 15.70, 473 ml 24.10 | IEPS 8, IVA 16
    Hidratantes         | bottle |  6 | Botella                  | Hidratante de uva, Hidratante de limón, Hidratante de naranja    | 500 ml 13.80, 1 L 21.50 | IEPS 8, IVA 16
    Bebidas en polvo    | box    |  1 | Caja con 24 sobres       | Polvo sabor jamaica, Polvo sabor horchata, Polvo sabor tamarindo | 13 g 82.50, 25 g 141.00 | IVA 16
    Té y café frío      | bottle | 12 | Botella                  | Té negro con limón, Té verde, Café frío                          | 350 ml 12.90, 600 ml 17.20 | IEPS 8, IVA 16`,
  SNACKS: `
    Papas y frituras    | bag    | 16 | Bolsa                    | Papas con sal, Papas adobadas, Churritos con chile               | 45 g 12.70, 170 g 36.50 | IEPS 8
    Galletas            | packet | 12 | Paquete                  | Galletas de vainilla, Galletas de chocolate, Galletas saladas    | 85 g 10.40, 170 g 17.80 | IEPS 8
    Paletas y caramelos | bag    |  1 | Bolsa con 40 piezas      | Paleta de tamarindo, Caramelo macizo, Paleta de cereza           | 400 g 52.60, 600 g 74.90 | IEPS 8
    Chocolates          | box    |  1 | Caja con 20 piezas       | Chocolate con leche, Chocolate con cacahuate, Oblea de chocolate | 360 g 96.20, 500 g 128.40 | IEPS 8
    Chicles             | box    |  1 | Caja con 60 piezas       | Chicle de menta, Chicle de canela, Chicle de frutas              | 150 g 48.30, 240 g 69.70 | IVA 16
    Cacahuates          | bag    | 12 | Bolsa                    | Cacahuate salado, Cacahuate enchilado, Pepitas                   | 60 g 11.20, 180 g 27.30 | IEPS 8
    Pan y pastelitos    | packet |  8 | Paquete                  | Panquecito de nuez, Roles de canela, Pastelito de fresa          | 60 g 11.80, 120 g 19.60 | IEPS 8`,
  HOME_CARE: `
    Detergentes         | bag    | 10 | Bolsa                    | Detergente en polvo, Detergente para color, Detergente de bebé      | 500 g 17.90, 1 kg 33.60 | IVA 16
    Limpiadores         | bottle | 12 | Botella                  | Cloro, Limpiador de lavanda, Limpiador de pino                      | 500 ml 9.70, 1 L 16.40 | IVA 16
    Suavizantes         | bottle |  9 | Botella                  | Suavizante floral, Suavizante fresco, Suavizante de bebé            | 450 ml 12.80, 850 ml 21.30 | IVA 16
    Jabón de barra      | bar    | 25 | Barra                    | Jabón blanco, Jabón rosa, Jabón neutro                              | 200 g 11.40, 400 g 20.70 | IVA 16
    Papel y servilletas | roll   | 12 | Paquete                  | Papel higiénico, Servilletas, Toallas de cocina                     | chico 18.60, grande 33.20 | IVA 16
    Lavatrastes         | bottle | 12 | Botella                  | Lavatrastes de limón, Lavatrastes de naranja, Lavatrastes de sábila | 350 ml 17.50, 750 ml 31.80 | IVA 16
    Aromas e insectos   | spray  | 12 | Aerosol                  | Insecticida casero, Aromatizante cítrico, Aromatizante floral       | 225 ml 33.40, 400 ml 49.90 | IVA 16`,
  PERSONAL_CARE: `
    Cabello             | bottle | 12 | Botella                  | Champú de manzanilla, Champú anticaspa, Acondicionador                   | 180 ml 23.90, 400 ml 44.60 | IVA 16
    Cuidado bucal       | tube   | 12 | Tubo                     | Pasta dental de menta, Pasta dental blanqueadora, Pasta dental infantil  | 50 ml 13.70, 100 ml 23.10 | IVA 16
    Jabón de tocador    | bar    | 12 | Barra                    | Jabón de avena, Jabón de rosas, Jabón antibacterial                      | 100 g 10.90, 150 g 15.20 | IVA 16
    Desodorantes        | spray  |  6 | Aerosol                  | Desodorante fresco, Desodorante sin aroma, Desodorante deportivo         | 90 ml 32.40, 150 ml 43.70 | IVA 16
    Rastrillos          | packet |  1 | Tira con 12 rastrillos   | Rastrillo de dos hojas, Rastrillo de tres hojas, Rastrillo piel sensible | básico 118.50, plus 167.90 | IVA 16
    Toallas y pañales   | packet | 10 | Paquete                  | Toallas con alas, Pantiprotectores, Pañal mediano                        | 10 piezas 19.80, 14 piezas 27.40 |`,
  PHARMACY: `
    Dolor y gripe       | box    |  1 | Exhibidor con 25 sobres  | Tabletas para el dolor, Tabletas para la gripe, Tabletas para la fiebre | 2 tabletas 74.30, 4 tabletas 128.60 |
    Estómago            | box    | 12 | Caja                     | Antiácido efervescente, Antiácido masticable, Sales digestivas          | 10 piezas 22.70, 20 piezas 39.40 |
    Curación            | bottle | 12 | Botella                  | Alcohol, Agua oxigenada, Jabón quirúrgico                               | 100 ml 10.60, 250 ml 18.90 | IVA 16
    Sueros              | bottle |  6 | Botella                  | Suero de coco, Suero de fresa, Suero de manzana                         | 300 ml 15.80, 625 ml 24.30 |`,
  PETS: `
    Perros              | bag    |  8 | Bolsa                    | Croquetas para adulto, Croquetas para cachorro, Galletas para perro | 500 g 24.80, 2 kg 86.50 | IVA 16
    Gatos               | tin    | 24 | Lata                     | Alimento de atún, Alimento de pollo, Alimento de salmón             | 85 g 12.30, 156 g 19.70 | IVA 16
    Higiene de mascotas | bag    |  4 | Bolsa                    | Arena para gato, Arena con aroma, Aserrín                           | 2 kg 38.90, 5 kg 79.40 | IVA 16`,
  ALCOHOLIC_DRINKS: `
    Cervezas            | can    | 24 | Lata                     | Cerveza clara, Cerveza oscura, Cerveza ámbar  | 355 ml 9.80, 473 ml 12.60 | IEPS 26.5, IVA 16
    Tequila y mezcal    | bottle |  1 | Botella                  | Tequila blanco, Tequila reposado, Mezcal joven | 375 ml 74.60, 750 ml 128.30 | IEPS 53, IVA 16
    Ron y brandy        | bottle |  1 | Botella                  | Ron blanco, Ron añejo, Brandy                 | 375 ml 56.20, 750 ml 97.80 | IEPS 53, IVA 16
    Preparados          | can    | 12 | Lata                     | Paloma, Michelada, Piña colada                | 355 ml 12.10, 473 ml 15.40 | IEPS 26.5, IVA 16`,
  CIGARETTES: `
    Cigarros            | packet | 10 | Cajetilla                | Cigarros rojos, Cigarros azules, Cigarros verdes | 14 piezas 18.20, 20 piezas 25.40 | IEPS 160, IVA 16
    Encendedores        | box    |  1 | Exhibidor con 50 piezas  | Encendedor, Encendedor largo, Cerillos           | chico 214.70, grande 338.20 | IVA 16
    Tabaco para armar   | bag    |  1 | Caja con 10 bolsas       | Tabaco rubio, Tabaco oscuro, Tabaco suave        | 15 g 132.40, 30 g 229.80 | IEPS 160, IVA 16`,
};

export const brandNames: Record<CategoryName, string[]> = {
  FOOD: ['Doña Milpera', 'Granalú', 'Trigalba', 'Ollitera', 'Molcajita'],
  DRINKS: ['Lunareja', 'Burbujal', 'Rocialta', 'Frutanela', 'Pintocafé'],
  SNACKS: ['Crujileta', 'Papalú', 'Chamoyina', 'Dulcirela', 'Cacahuela'],
  HOME_CARE: ['Limpialba', 'Espumera', 'Tallarela', 'Pinolete', 'Suavelú'],
  PERSONAL_CARE: ['Rizalina', 'Sonrisú', 'Pielcanela', 'Aromalta', 'Tersalú'],
  PHARMACY: ['Curalba', 'Sanatera', 'Vitarela', 'Botikú'],
  PETS: ['Patitúa', 'Colifiela', 'Michinela', 'Huesalto'],
  ALCOHOLIC_DRINKS: ['Cerro Pinteño', 'Agavalta', 'Espigalba', 'Barricuda'],
  CIGARETTES: ['Humarela', 'Brasalta', 'Tabaquil'],
};

const listOf = (cell: string) => (cell ? cell.split(', ') : []);

/** "500 g 14.50" as a name and a number. */
const named = (text: string): [string, number] => {
  const space = text.lastIndexOf(' ');
  return [text.slice(0, space), Number(text.slice(space))];
};

export const shelvesOf = (category: CategoryName): Shelf[] =>
  tables[category]
    .trim()
    .split('\n')
    .map((row) => {
      const [name = '', shape = '', minimum, unit = '', things = '', sizes = '', taxes = ''] = row
        .split('|')
        .map((cell) => cell.trim());
      return {
        name,
        shape,
        minimum: Number(minimum),
        unit,
        things: listOf(things),
        sizes: listOf(sizes).map(named),
        taxes: listOf(taxes).map(named),
      };
    });

export const categoryNames = Object.keys(tables) as CategoryName[];
