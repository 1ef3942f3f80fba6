import { getBasketUrl } from '@/config/addresses';
import { BasketNotFoundError } from '@/domain/errors';
import { basketDtoToBasket, type BasketDto } from '@/domain/marketplace/Basket';
import { productToProductDto, type Product } from '@/domain/marketplace/Product';
import type { Auth } from '@/ports/Auth';
import type { BasketsRepository } from '@/ports/repositories/BasketsRepository';
import { Http, REPEATABLE } from '../http/Http';
import { path } from '../http/path';

const itemToDto = ({ product, quantity = 1 }: { product: Product; quantity?: number }) => ({
  product: productToProductDto(product),
  quantity,
});

export class BasketsRepositoryApi implements BasketsRepository {
  private readonly http: Http;

  constructor(private readonly auth: Auth) {
    this.http = new Http(getBasketUrl(), {
      session: auth,
      log: 'Error in BasketRepositoryApi:',
    });
  }

  async fetchBasket({ updateBasket }: { updateBasket?: boolean } = {}) {
    const address = path`/baskets/${await this.auth.getUserId()}`;
    try {
      return basketDtoToBasket(await this.http.get<BasketDto>(address, { query: { updateBasket } }));
    } catch (error) {
      if (!(error instanceof BasketNotFoundError)) throw error;
    }
    await this.createBasket();
    return basketDtoToBasket(await this.http.get<BasketDto>(address));
  }

  async createBasket() {
    await this.http.post(path`/baskets/${await this.auth.getUserId()}`, { basketItems: [] }, REPEATABLE);
  }

  /** A change has been done also where its answer lacks the basket, or its prices. */
  private async basketOf(answer: BasketDto) {
    return answer?.basketItems && answer.prices ? basketDtoToBasket(answer) : this.fetchBasket();
  }

  async addProduct(item: { product: Product; quantity?: number }) {
    const userId = await this.auth.getUserId();
    return this.basketOf(await this.http.post<BasketDto>(path`/baskets/${userId}/items`, itemToDto(item), REPEATABLE));
  }

  async updateProduct({ productId, quantity }: { productId: string; quantity: number }) {
    const address = path`/baskets/${await this.auth.getUserId()}/items/${productId}`;
    return this.basketOf(await this.http.patch<BasketDto>(address, { quantity }, REPEATABLE));
  }

  async removeProduct(productId: string) {
    const address = path`/baskets/${await this.auth.getUserId()}/items/${productId}`;
    return this.basketOf(await this.http.delete<BasketDto>(address, REPEATABLE));
  }

  async emptyBasket() {
    await this.http.delete(path`/baskets/${await this.auth.getUserId()}`, REPEATABLE);
  }

  async addItemsBatch({ itemsBatch }: { itemsBatch: { product: Product; quantity: number }[] }) {
    const address = path`/baskets/${await this.auth.getUserId()}/itemsBatch`;
    return this.basketOf(await this.http.post<BasketDto>(address, { items: itemsBatch.map(itemToDto) }));
  }
}
