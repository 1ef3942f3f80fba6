import { settings } from '@/config/settings';
import type { Contentful } from '@/ports/outside';
import { Http } from '../http/Http';
import { path } from '../http/path';

interface Asset {
  fields: { file: { url: string } };
}

/** Banner pictures, whose ids the build gives. */
export class ContentfulApi implements Contentful {
  private readonly http = new Http(settings.CONTENTFUL_URL);

  getMarketplaceBanners = () => this.fetchBanners('MKT');
  getPaymentSectionBanners = () => this.fetchBanners('PAY');

  /** Nothing for a picture that the service does not have. */
  async query(assetId: string) {
    const { status, body } = await this.http.send<Asset>(
      'GET',
      path`/spaces/${settings.CONTENTFUL_SPACE_ID ?? ''}/environments/master/assets/${assetId}`,
      undefined,
      { query: { access_token: settings.CONTENTFUL_API_KEY }, anyStatus: true },
    );
    if (status !== 200) return undefined;
    const { url } = body.fields.file;
    return url.startsWith('//') ? `https:${url}` : url;
  }

  /** In the order of the ids, whichever answers first. */
  private async fetchBanners(section: 'MKT' | 'PAY') {
    const ids = [1, 2, 3, 4].map((number) => settings[`CONTENTFUL_${section}_BANNER${number}_ID`] ?? '');
    const addresses = await Promise.all(ids.map((id) => this.query(id)));
    return addresses.filter((address) => address !== undefined);
  }
}
