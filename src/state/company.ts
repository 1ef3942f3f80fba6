import { useMutation } from '@tanstack/react-query';
import { useCompanyRepository } from '@/ports/accessors';
import type { CompanyCreation } from '@/ports/repositories/CompanyRepository';
import { run } from './operations';

export function useSaveCompanyRepository() {
  const { companyRepository } = useCompanyRepository();
  return run('saveCompany', useMutation({ mutationFn: (company: CompanyCreation) => companyRepository.save(company) }));
}
